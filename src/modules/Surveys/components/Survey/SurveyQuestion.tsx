/*
 * Shows one question in a card with the input that fits its type: a text area, stars, or a list of
 * radio buttons or checkboxes. It holds no state: the response comes in through the props, and
 * each change goes out through setResponse in the form that answers.ts expects. The order of the
 * checks in QuestionInput matters, as the last branch takes whatever the earlier ones have left.
 */
import { GroupError } from '@/components/atoms/FieldMessage/GroupError'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { ListControlType } from '@/components/molecules/List/types'
import { classNames } from '@/helpers/classNames'
import { QUESTION_TYPES, type SurveyQuestionRecord } from '../../types/survey'
import { canBeAnswered, maxLengths, type SurveyAnswer } from './answers'
import styles from './SurveyQuestion.module.css'

interface SurveyQuestionProps {
  question: SurveyQuestionRecord
  /** What is wrong with the response. */
  message: string | undefined
  response: SurveyAnswer | undefined
  setResponse: (response: SurveyAnswer) => void
}

/**
 * A single choice is kept as one id, a multiple choice as an array of ids. Without a response, the
 * default '' leaves every row unchecked in both cases.
 */
function Choice({ question, response = '', setResponse }: SurveyQuestionProps) {
  const name = useGroupName(question.questionText, question.required)
  const isMultiple = question.questionType === QUESTION_TYPES.MULTIPLE_CHOICES
  const type = isMultiple ? ListControlType.CHECKBOX : ListControlType.RADIO
  // The ids of the answers may repeat between questions.
  const rows = question.answers.map(({ id, name }) => ({
    id: `${question.id}-${id}`,
    label: name,
    labelClassName: styles.answer,
    control: {
      type,
      props: { name: question.id, checked: isMultiple ? response.includes(id) : response === id },
    },
  }))
  return (
    <List
      {...name}
      items={rows}
      onChange={selection => {
        // Filtering the question's answers, not the selection, turns row ids such as "q1-2" back
        // into answer ids such as "2" and keeps them in the question's order, whatever the order
        // of ticking.
        const chosen = question.answers.filter(({ id }) =>
          selection.some(row => row.id === `${question.id}-${id}`),
        )
        const ids = chosen.map(({ id }) => id)
        setResponse(isMultiple ? ids : (ids[0] ?? ''))
      }}
    />
  )
}

function QuestionInput(props: SurveyQuestionProps) {
  const { question, message, response, setResponse } = props
  const { id, questionText, questionType, required } = question
  // This also drops choices without any answers, so the list below is never empty.
  if (!canBeAnswered(question)) return null
  if (questionType in maxLengths)
    return (
      <Textarea
        id={id}
        label={questionText}
        required={required}
        maxlength={maxLengths[questionType]}
        hasError={message !== undefined}
        comment={message}
        value={typeof response === 'string' ? response : ''}
        onChange={(_event, text) => setResponse(text)}
      />
    )
  // Stars are kept as text, so four stars become "4" and are read back as 4; no response shows as
  // 0.
  if (questionType === QUESTION_TYPES.RATING)
    return (
      <RatingStar
        groupName={id}
        question={questionText}
        required={required}
        value={Number(response ?? 0)}
        onChange={stars => setResponse(String(stars))}
      />
    )
  // Only single and multiple choices get this far.
  return (
    <>
      <div className="mb-S">
        <Title tag={TitleTag.H2} size={TitleSize.BODYSBOLD}>
          {markRequired(questionText, required)}
        </Title>
      </div>
      <Choice {...props} />
    </>
  )
}

/**
 * A text area shows the message itself as its comment, so GroupError is left to the other types;
 * otherwise the message would appear twice.
 */
export const SurveyQuestion = (props: SurveyQuestionProps) => (
  <Card>
    <QuestionInput {...props} />
    {!(props.question.questionType in maxLengths) && <GroupError>{props.message}</GroupError>}
    {props.question.helpText && (
      <p className={classNames('bodySDefault', styles.help)}>{props.question.helpText}</p>
    )}
  </Card>
)
