import { useController } from 'react-hook-form'
import { HookFormTextarea } from '@/components/atoms/HookFormTextarea/HookFormTextarea'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { QuestionTypes, type AuditQuestion } from '../../types/audits'
import type { AnswerControl } from './AnswerControl'
import { ChoiceGroup } from './ChoiceGroup'

interface AnswerInputProps {
  question: AuditQuestion
  control: AnswerControl
  disabled: boolean
}

function Stars({ question, control, disabled }: AnswerInputProps) {
  const { field } = useController({ control, name: question.id })
  return (
    <RatingStar
      question={question.text}
      required={question.isRequired}
      groupName={question.id}
      starsNum={question.maximumRating}
      value={Number(field.value)}
      disabled={disabled}
      onChange={field.onChange}
    />
  )
}

/** What the question's kind is answered with; the question itself is the input's label. */
export function AnswerInput(props: AnswerInputProps) {
  const { question, control, disabled } = props
  const { id, text, questionType, choices, isRequired = false } = question
  const rules = isRequired ? { required: true } : undefined
  switch (questionType) {
    case QuestionTypes.SingleChoice:
    case QuestionTypes.MultiChoice:
      return (
        <ChoiceGroup
          {...{ id, control, disabled }}
          question={text}
          choices={choices}
          isMultiple={questionType === QuestionTypes.MultiChoice}
          required={isRequired}
        />
      )
    case QuestionTypes.SingleLineText:
      return (
        <HookFormInput name={id} inputLabel={text} {...{ control, rules, disabled }} required={isRequired} />
      )
    case QuestionTypes.MultiLineText:
      return (
        <HookFormTextarea name={id} label={text} {...{ control, rules, disabled }} required={isRequired} />
      )
    default:
      return <Stars {...props} />
  }
}
