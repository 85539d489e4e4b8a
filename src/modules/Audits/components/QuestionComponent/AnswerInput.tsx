/*
 * Picks the input for a question by its type number and connects it to the form. The question's id
 * is the field name throughout, so each answer is stored under that id. `SingleChoice` and
 * `MultiChoice` are the same `ChoiceGroup` with a different flag, while the two text inputs pass
 * the remaining props on to the shared form fields.
 */
import type { ComponentType } from 'react'
import { useController } from 'react-hook-form'
import { HookFormTextarea } from '@/components/atoms/HookFormTextarea/HookFormTextarea'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { ChoiceGroup } from './ChoiceGroup'
import styles from './QuestionComponent.module.css'
import { QuestionTypes, type AnswerInputProps } from './QuestionComponent.types'

const SingleChoice = (props: AnswerInputProps) => <ChoiceGroup {...props} isMultiple={false} />

const MultiChoice = (props: AnswerInputProps) => <ChoiceGroup {...props} isMultiple />

/**
 * `question` is taken out, so that just `control` and `disabled` are spread into the field.
 */
const SingleLineText = ({ question: { id, text, isRequired }, ...field }: AnswerInputProps) => (
  <HookFormInput {...field} name={id} inputLabel={text} rules={isRequired ? { required: true } : undefined} />
)

const MultiLineText = ({ question: { id, text, isRequired }, ...field }: AnswerInputProps) => (
  <HookFormTextarea
    {...field}
    name={id}
    label={text}
    rules={{ required: isRequired }}
    required={isRequired}
  />
)

function StarRating({ question, control, disabled }: AnswerInputProps) {
  // `RatingStar` knows nothing of the form, so its value and changes are connected here by hand.
  const { field } = useController({ control, name: question.id })
  return (
    <div className={styles.stars}>
      <RatingStar
        question={question.text}
        required={question.isRequired}
        groupName={question.id}
        starsNum={question.maximumRating}
        value={Number(field.value ?? 0)}
        disabled={disabled}
        onChange={field.onChange}
      />
    </div>
  )
}

/**
 * A type without an entry gives undefined, and `AnswerInput` then returns that instead of an
 * element. A new question type needs an entry here as well as a number in `QuestionTypes`.
 */
const inputs: Partial<Record<number, ComponentType<AnswerInputProps>>> = {
  [QuestionTypes.SingleChoice]: SingleChoice,
  [QuestionTypes.MultiChoice]: MultiChoice,
  [QuestionTypes.SingleLineText]: SingleLineText,
  [QuestionTypes.MultiLineText]: MultiLineText,
  [QuestionTypes.StarRating]: StarRating,
}

/** The input for the question's type. The question is its label. */
export function AnswerInput(props: AnswerInputProps) {
  const Input = inputs[props.question.questionType]
  return Input && <Input {...props} />
}
