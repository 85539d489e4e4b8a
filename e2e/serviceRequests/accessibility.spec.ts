/*
 * Hands the employee's service request pages to the shared accessibility check, each with a text
 * to expect on it; the second entry also opens a request from the list.
 */
import { findLocations } from '../../gateway/data/locations'
import { RIVERSIDE } from '../../gateway/data/sites'
import { checkAccessibility } from '../support/checkAccessibility'

/**
 * Both QR paths take the site's id first, then the place's.
 */
const codeOnDoor = `${RIVERSIDE.id}/${findLocations(RIVERSIDE.id)![0]!.id}`

checkAccessibility('employee', [
  { path: '/service_request', shows: 'The radiator by the window' },
  {
    path: '/service_request',
    shows: 'All',
    open: page => page.getByText('The radiator by the window stays cold').click(),
    andShows: 'SR-',
  },
  { path: '/service_request/create', shows: 'Select a location' },
  { path: `/service_request/qr/${codeOnDoor}`, shows: 'Noticed something' },
  { path: `/service_request/qrcreate/${codeOnDoor}`, shows: 'Your phone number' },
])
