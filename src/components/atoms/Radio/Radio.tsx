/*
 * Draws a radio button as a styled circle around a native input, with an optional label. The
 * input's props come from useCheckedInput, and the circle is built first because it is used both
 * alone and inside the label.
 */
import { useCheckedInput, type CheckedInputProps } from '@/components/atoms/Checkbox/useCheckedInput'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './Radio.module.css'

interface RadioProps extends CheckedInputProps {
  /** Hides the label, except from screen readers. */
  labelHidden?: boolean
  /** "TRANSPARENT" draws the circle without fill. */
  look?: 'TRANSPARENT'
}

export function Radio({ inputLabel, labelHidden, look, 'data-testid': testId, ...props }: RadioProps) {
  const input = useCheckedInput('radio', props)
  const circle = (
    <span
      className={classNames(styles.circle, look && styles.transparent)}
      data-testid={partId(testId, 'container')}
    >
      <input {...input} className={styles.input} data-testid={partId(testId, 'input')} />
    </span>
  )
  // Without a label there is no text to name the input, and labelHidden has no effect.
  if (!inputLabel) return circle

  // The label element wraps the input, so pressing the text selects it without a matching id. A
  // hidden label stays in the DOM and still names the input.
  return (
    <label className={styles.label} data-testid={partId(testId, 'label-wrapper')}>
      {circle}
      <Title
        size={TitleSize.BODYSDEFAULT}
        className={labelHidden ? 'sr-only' : undefined}
        data-testid={partId(testId, 'label-value')}
      >
        {inputLabel}
      </Title>
    </label>
  )
}
