/*
 * Renders a question's choices as radios or checkboxes over one form field. The field holds a
 * single string for radios and an array of strings for checkboxes. The choice's text is at once
 * its label, its value and its React key, so the choices of a question must differ from each
 * other.
 */
import { useController } from 'react-hook-form'
import { ErrorfillIcon } from '@/assets/icons/legacy/ErrorfillIcon'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { Radio } from '@/components/atoms/Radio/Radio'
import styles from './ChoiceGroup.module.css'
import { classNames } from '@/helpers/classNames'
import type { AnswerInputProps } from './QuestionComponent.types'

interface ChoiceGroupProps extends AnswerInputProps {
  /** Whether several choices can be ticked. */
  isMultiple: boolean
}

export function ChoiceGroup({ question, control, disabled, isMultiple }: ChoiceGroupProps) {
  const { id, text, choices, isRequired = false } = question
  // For several choices, unticking the last one leaves an empty array, which React Hook Form
  // treats as missing when the field is required.
  const { field, fieldState } = useController({ control, name: id, rules: { required: isRequired } })
  // Wrapping the single value in an array lets both kinds use `includes` below. Without an answer
  // it is `[undefined]`, which matches no choice.
  const chosen = isMultiple ? ((field.value ?? []) as string[]) : [field.value]

  // Ticking toggles. From `['A', 'B']`, choosing B gives `['A']`, and choosing C gives `['A', 'B',
  // 'C']`, so the order is that of the clicks. A new array is built each time, and the form's
  // current value is never mutated.
  const choose = (choice: string) => {
    if (!isMultiple) field.onChange(choice)
    else if (chosen.includes(choice)) field.onChange(chosen.filter(other => other !== choice))
    else field.onChange([...chosen, choice])
  }

  const Control = isMultiple ? Checkbox : Radio
  // Only the first input gets the field's ref, so that is where React Hook Form puts the focus
  // when the answer is invalid.
  return (
    <div>
      <p className={classNames('bodySBold', styles.text)}>
        <span>{markRequired(text, isRequired)}</span>
        {fieldState.invalid && <ErrorfillIcon aria-hidden className="icon_danger_filled" />}
      </p>
      {choices.map((choice, index) => (
        <label key={choice} className={styles.option}>
          <span className="bodySBold">{choice}</span>
          <Control
            name={id}
            value={choice}
            checked={chosen.includes(choice)}
            disabled={disabled}
            onChange={() => choose(choice)}
            inputRef={index === 0 ? field.ref : undefined}
          />
        </label>
      ))}
    </div>
  )
}
