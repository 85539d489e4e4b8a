/*
 * Holds what the specs of the menu pages share: the menus call, the text for an empty result,
 * dates counted from today, locators, and a way to replace the site's services. Locators are built
 * from the page on each call, so nothing is kept between tests.
 */
import type { Page } from '@playwright/test'
import { addDays, toIsoDateString } from '../../src/helpers/dateTime'
import type { GatewayControl } from '../support/gateway'

export const MENUS = 'GET /v1/menus'
export const NO_RESULT = 'Your selection did not return any result.'

/** The date in this many days, in the format of URLs and the gateway. */
export const dayIn = (days: number) => toIsoDateString(addDays(new Date(), days))

export const menuTile = (page: Page, facility: string) => page.getByRole('link', { name: facility })
/**
 * Exact, because a name is otherwise matched as a part: "All" would find any button that has those
 * letters in its name.
 */
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
export const goBack = (page: Page) => button(page, 'Return to the previous page').click()

export async function chooseMoment(page: Page, moment: string) {
  await page.getByRole('button', { name: 'Moment' }).click()
  await page.getByRole('option', { name: moment }).click()
}

/** Makes the site offer only these services. */
export const offerOnly = (gateway: GatewayControl, ...names: string[]) =>
  gateway.addFault({
    call: 'GET /v1/sites/*/available-services',
    status: 200,
    body: {
      availableServices: names.map((name, orderIndex) => ({
        id: name,
        name,
        setupOptions: [],
        navigation: { isEnabled: true, orderIndex, name },
      })),
    },
  })
