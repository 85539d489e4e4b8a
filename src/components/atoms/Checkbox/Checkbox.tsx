/*
 * Renders a native checkbox with a drawn check mark, and with a label around both if there is a
 * text. `useCheckedInput` supplies the input's state and handlers.
 */
import { CheckboxCheckIcon } from '@/assets/icons/legacy/CheckboxCheckIcon'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { partId } from '@/helpers/partId'
import styles from './Checkbox.module.css'
import { useCheckedInput, type CheckedInputProps } from './useCheckedInput'

export function Checkbox({ inputLabel, 'data-testid': testId, ...props }: CheckedInputProps) {
  const input = useCheckedInput('checkbox', props)
  const box = (
    <span className={styles.box} data-testid={partId(testId, 'container')}>
      <input
        {...input}
        className={styles.input}
        onClick={event => {
          // Some browsers, such as Safari, do not focus a checkbox on click. Focus comes first, so
          // the caller's handler already finds it there.
          event.currentTarget.focus()
          input.onClick(event)
        }}
        data-testid={partId(testId, 'input')}
      />
      <CheckboxCheckIcon aria-hidden className={styles.mark} />
    </span>
  )
  // Without a text the caller has to name the input, for example with `aria-label`.
  if (!inputLabel) return box

  return (
    <label className={styles.label} data-testid={partId(testId, 'label-wrapper')}>
      {box}
      <Title size={TitleSize.BODYSDEFAULT} data-testid={partId(testId, 'label-value')}>
        {inputLabel}
      </Title>
    </label>
  )
}
