import { useController } from 'react-hook-form'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Radio } from '@/components/atoms/Radio/Radio'
import type { AnswerControl } from './AnswerControl'
import styles from './ChoiceGroup.module.css'

interface ChoiceGroupProps {
  /** The field's name. */
  id: string
  question: string
  choices: string[]
  /** Several choices may be ticked. */
  isMultiple: boolean
  control: AnswerControl
  required: boolean
  disabled: boolean
}

/** The choices of a question, one below the other; the whole line takes the press. */
export function ChoiceGroup(props: ChoiceGroupProps) {
  const { id, question, choices, isMultiple, control, required, disabled } = props
  const { field } = useController({ control, name: id, rules: { required } })
  const chosen = isMultiple ? ((field.value ?? []) as string[]) : [field.value]

  const choose = (choice: string) => {
    if (!isMultiple) field.onChange(choice)
    else if (chosen.includes(choice)) field.onChange(chosen.filter(other => other !== choice))
    else field.onChange([...chosen, choice])
  }

  const Control = isMultiple ? Checkbox : Radio
  return (
    <fieldset className={styles.group}>
      <legend className="bodySBold">
        {question}
        {required && ' *'}
      </legend>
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
    </fieldset>
  )
}
