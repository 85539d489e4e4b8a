/*
 * Puts a form and its actions on an illustrated page without navigation bar or widgets. The fixed
 * settings follow the spread props and so win over them; callers choose only the title, back link,
 * tab title and contents.
 */
import type { ReactNode } from 'react'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import type { SimplePageProps } from '@/components/templates/SimplePage/SimplePage'

interface AccessTemplateProps extends Pick<
  SimplePageProps,
  'title' | 'hasBackLink' | 'tabTitleWithoutAppName'
> {
  actions: ReactNode
  children: ReactNode
}

/** The layout of the forms for the login, registration and password. */
export const AccessTemplate = (props: AccessTemplateProps) => (
  <IllustratedPage
    {...props}
    withNavBar={false}
    hideAllWidgets
    illustration={<LoginIllustration />}
    areActionsInMain
    areActionsStatic
  />
)
