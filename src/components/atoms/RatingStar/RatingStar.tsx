/*
 * Draws a rating as a fieldset of visually hidden radio inputs, each with a star icon in its
 * label. It holds no state of its own: value decides both which stars are filled and which radio
 * is checked, and a choice only goes out through onChange. The picture changes once the caller
 * passes the new value back.
 */
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { StarFilledIcon } from '@/assets/icons/legacy/StarFilledIcon'
import { StarOutlinedIcon } from '@/assets/icons/legacy/StarOutlinedIcon'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import styles from './RatingStar.module.css'

interface RatingStarProps {
  question?: string
  srOnlyLegend?: string
  /**
   * The radio name and the input ids are built from it, so each rating on a page needs its own.
   */
  groupName?: string
  /** The number of stars given. */
  value?: number
  required?: boolean
  onChange?: (stars: number) => void
  /**
   * Both undefined and 0 fall back to the default of five.
   */
  starsNum?: number
  disabled?: boolean
  'data-testid'?: string
}

const DEFAULT_STARS = 5

export function RatingStar({
  question,
  srOnlyLegend,
  groupName = 'star-rating',
  value = 0,
  required,
  onChange,
  starsNum,
  disabled = false,
  'data-testid': testId,
}: RatingStarProps) {
  const label = useLabel()
  const name = useGroupName(question ?? srOnlyLegend, required)
  return (
    <fieldset {...name} id={groupName} name={groupName} className={styles.rating} data-testid={testId}>
      {question && (
        <legend className="bodySBold mb-S" data-testid={partId(testId, 'legend')}>
          {markRequired(question, required)}
        </legend>
      )}
      {srOnlyLegend && (
        <legend className="sr-only" data-testid={partId(testId, 'accessible-legend')}>
          {srOnlyLegend}
        </legend>
      )}
      {Array.from({ length: starsNum || DEFAULT_STARS }, (_, index) => {
        const stars = index + 1
        const id = `${groupName}-input-${index}`
        const starId = partId(testId, `star-${index}`)
        // With value 3, indexes 0 to 2 are filled and the third radio is checked. With 3.5, index
        // 3 is filled too, but no radio is checked.
        const Star = index < value ? StarFilledIcon : StarOutlinedIcon
        return (
          <span key={index} className={styles.star}>
            <input
              type="radio"
              id={id}
              name={groupName}
              className="sr-only"
              value={stars}
              checked={stars === value}
              aria-disabled={disabled}
              required={required}
              // oxlint-disable-next-line jsx-a11y/role-supports-aria-props -- browsers call a required radio button invalid before the first choice
              aria-invalid={false}
              onChange={() => {
                // The inputs are only marked aria-disabled, so they still take focus and clicks;
                // this condition is what keeps a disabled rating from reporting a choice.
                if (!disabled) onChange?.(stars)
              }}
              data-testid={partId(starId, 'input')}
            />
            <label htmlFor={id} data-testid={partId(starId, 'label')}>
              <span className="sr-only" data-testid={partId(starId, 'accessible-label')}>
                {stars} {label(stars === 1 ? 'Star' : 'Stars')}
              </span>
              <Star aria-hidden width={32} height={32} />
            </label>
          </span>
        )
      })}
    </fieldset>
  )
}
