/*
 * Renders one question as a card that groups the answer's input, an optional comment and the
 * attachments. These are up to three separate form fields: the answer is stored under the
 * question's id, the other two under names derived from it. The card follows the error of the
 * answer alone and passes `control` down, so that each part connects to its own field.
 */
import { memo, useId } from 'react'
import { useFormState } from 'react-hook-form'
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { HookFormTextarea } from '@/components/atoms/HookFormTextarea/HookFormTextarea'
import { Card } from '@/components/molecules/Card/Card'
import { classNames } from '@/helpers/classNames'
import type { Label } from '@/helpers/hooks/useLabel'
import { hasComment } from '../../helpers/answerFields'
import { getCommentField, getFilesField } from '../../helpers/fieldNames'
import { AnswerInput } from './AnswerInput'
import { QuestionAttachments } from './QuestionAttachments'
import { QuestionTypes, type AnswerInputProps } from './QuestionComponent.types'
import styles from './QuestionComponent.module.css'

const { SingleChoice, MultiChoice } = QuestionTypes

interface QuestionComponentProps extends AnswerInputProps {
  /** Whether the answer's stored files are still being read. */
  areFilesUnread: boolean
  label: Label
}

/**
 * The comment gets its field name ready-made and doesn't need the question.
 */
interface AdditionalCommentProps extends Omit<QuestionComponentProps, 'question' | 'areFilesUnread'> {
  name: string
  isCommentRequired: boolean
}

function AdditionalComment({ name, isCommentRequired, control, disabled, label }: AdditionalCommentProps) {
  const fieldLabel = label('Ref: Additional Comments')
  // The same text key serves the answer and the comment; only the name put into it differs.
  const message = label('Ref: Input required', { replace: { input_name: fieldLabel } })
  return (
    <HookFormTextarea
      name={name}
      label={fieldLabel}
      control={control}
      rules={isCommentRequired ? { required: message } : undefined}
      required={isCommentRequired}
      disabled={disabled}
    />
  )
}

/** Each question subscribes only to its own fields, as an audit may have dozens of questions. */
export const QuestionComponent = memo(function QuestionComponent(props: QuestionComponentProps) {
  // `memo` compares props by identity, so `question`, `control` and `label` must stay the same
  // objects between renders for a question to be skipped.
  const { question, control, disabled, areFilesUnread, label } = props
  // With `exact`, a change to a field whose name merely starts with this id doesn't rerender the
  // card.
  const { errors } = useFormState({ control, name: question.id, exact: true })
  // An error in the comment doesn't mark the card, as it is kept under another name.
  const isWrong = errors[question.id] !== undefined
  const messageId = useId()
  // Any other answer is a field or group of its own, which says by itself that it is required.
  const hasChoices = question.questionType === SingleChoice || question.questionType === MultiChoice
  // The group's name mentions the requirement only while no error is shown, since the hidden
  // message then says it. A required single choice passes true, the same question with an error
  // passes false, and a required text question passes false either way.
  const name = useGroupName(question.text, question.isRequired && hasChoices && !isWrong)
  return (
    <Card className={classNames(styles.question, isWrong && styles.wrong)}>
      <fieldset {...name} aria-describedby={isWrong ? messageId : undefined} className={styles.parts}>
        {isWrong && (
          <p id={messageId} className="sr-only">
            {label('Ref: Input required', { replace: { input_name: question.text } })}
          </p>
        )}
        <AnswerInput question={question} control={control} disabled={disabled} />
        {hasComment(question) && (
          <AdditionalComment
            name={getCommentField(question.id)}
            isCommentRequired={Boolean(question.isCommentRequired)}
            {...{ control, disabled, label }}
          />
        )}
        <QuestionAttachments
          name={getFilesField(question.id)}
          isUnread={areFilesUnread}
          {...{ control, disabled, label }}
        />
      </fieldset>
    </Card>
  )
})
