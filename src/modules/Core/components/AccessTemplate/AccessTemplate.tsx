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

/** What the forms share that lead into the app. */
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
