import type { CreateAccommodationRequestPayload } from '../types/accommodationRequest'
import type { AccommodationRequestFormValues } from '../types/requestForm'

/** Sent in place of the guest's phone number, which the form doesn't ask for. */
export const guestUserPhoneNumber = '123456789'

/** Empty if the form names no guest. */
export function getGuestName({ guestFirstName, guestLastName }: AccommodationRequestFormValues) {
  const name = `${guestFirstName} ${guestLastName}`
  return name === ' ' ? '' : name
}

export function toCreatePayload(
  values: AccommodationRequestFormValues,
  isGuestMode: boolean,
): CreateAccommodationRequestPayload {
  const { site, phoneNumber, comment, email = '', dateFields } = values
  return {
    siteId: site,
    phoneNumber: isGuestMode ? guestUserPhoneNumber : phoneNumber,
    description: isGuestMode ? `${comment}\nemail: ${email}` : comment,
    arrivalDateTime: dateFields.arrivalDate.toISOString(),
    departureDateTime: dateFields.departureDate.toISOString(),
    guestUserName: getGuestName(values),
  }
}
