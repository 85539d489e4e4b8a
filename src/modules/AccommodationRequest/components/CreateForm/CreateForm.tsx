/*
 * The first step of a new request, in which the user describes the stay. The input lives in a
 * draft outside this component: `useRequestForm` fills the form from it and copies each change
 * back, so the summary can read it and the user can return without losing anything. Going on
 * requires valid fields, while going back clears the draft unless a later page or a pending
 * request still needs it. In guest mode the form asks for an e-mail address instead of a phone
 * number.
 */
import { useNavigate } from 'react-router'
import { Button } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { FormLine } from '@/components/atoms/Form/FormLine'
import { getPlainPhoneRules } from '@/components/atoms/Form/phoneRules'
import { HookFormTextarea } from '@/components/atoms/HookFormTextarea/HookFormTextarea'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import { InputType } from '@/config/constants'
import { useIncompleteForm } from '@/helpers/hooks/useIncompleteForm'
import { useNavigationHistory } from '@/helpers/hooks/useNavigationHistory'
import { pagePaths } from '../../config'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useGuestRequestMode } from '../../hooks/useGuestRequestMode'
import { DateTimeFields } from '../DateTimeFields/DateTimeFields'
import { StepperCreate } from '../StepperCreate/StepperCreate'
import { getCommentRules, MAX_COMMENT_LENGTH } from './fieldRules'
import { GuestNames } from './GuestNames'
import { RecipientChoice } from './RecipientChoice'
import { SiteSelect } from './SiteSelect'
import { useRequestForm } from './useRequestForm'

/** Going back to these pages must not clear the form, as they need its input. */
const laterPages = [pagePaths.CreateSummary, pagePaths.CreateError]

export default function CreateForm() {
  const label = useAccommodationRequestTranslation('CreateForm')
  const navigate = useNavigate()
  // The page visited before this one, which tells the back button where it leads: to the summary
  // or error page, or out of the form.
  const { lastPath } = useNavigationHistory()
  const isGuestMode = useGuestRequestMode()
  // Besides the form itself, this holds the draft's `isHeld` and `restart`, which the back button
  // needs.
  const form = useRequestForm()
  const { control, isForGuest } = form
  // The counterpart of `INCOMPLETE`, which the summary passes along when it sends the user back
  // here because the guest's e-mail address is missing.
  useIncompleteForm(form)

  // Navigates only if all fields are valid. The values are not passed on, as the summary reads
  // them from the draft. Both the button and submitting the form, for example with Enter, come
  // through here.
  const goOn = form.handleSubmit(() => navigate(pagePaths.CreateSummary))
  // In guest mode the recipient choice is left out, the site is fixed and the guest's names are
  // always asked for. Otherwise the names appear only once the user chooses a guest, and the phone
  // number's label changes with that choice. The dates are not registered through `control` like
  // the other fields, but passed in and reported back through `changeDates`.
  return (
    <StepPage
      title={label('Ref: Describe your request')}
      stepper={<StepperCreate stepIndex={0} />}
      onBackButtonClick={() => {
        // While the request is being sent, its input must be kept for a retry.
        if (!laterPages.includes(lastPath) && !form.isHeld) form.restart()
      }}
      actions={<Button onClick={goOn}>{label('Ref: Next', { textTransform: 'capitalize' })}</Button>}
    >
      <Card overTitle={{ tag: TitleTag.H2, size: TitleSize.HEADLINES, children: label('Ref: Your request') }}>
        {!isGuestMode && (
          <RecipientChoice isForGuest={isForGuest} onChoose={form.chooseRecipient} label={label} />
        )}
        <Form onSubmit={goOn}>
          <FormLine>
            <SiteSelect control={control} disabled={isGuestMode} label={label} />
          </FormLine>
          <FormLine>
            {isGuestMode ? (
              <EmailInput
                control={control}
                name="email"
                labelFunc={label}
                inputLabel={label('Ref: email of guest')}
                autocomplete="email"
                required
              />
            ) : (
              <HookFormInput
                control={control}
                name="phoneNumber"
                inputLabel={label(isForGuest ? 'Ref: Guest phone number' : 'Ref: Your phone number')}
                inputType={InputType.TEL}
                inputmode="tel"
                autocomplete="tel"
                maxlength={24}
                size={24}
                rules={getPlainPhoneRules(label('Ref: The phone number'), label)}
              />
            )}
          </FormLine>
          {(isForGuest || isGuestMode) && <GuestNames control={control} label={label} />}
          <DateTimeFields value={form.dates} onChange={form.changeDates} label={label} />
          <FormLine>
            <HookFormTextarea
              control={control}
              name="comment"
              label={label('Ref: description')}
              required
              maxlength={MAX_COMMENT_LENGTH}
              rules={getCommentRules(label)}
            />
          </FormLine>
        </Form>
      </Card>
    </StepPage>
  )
}
