import type { ReactNode } from 'react'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'

interface AccessTemplateProps {
  title: string
  hasBackLink?: boolean
  /** Puts the form into the middle of the page. */
  isCentered?: boolean
  actions: ReactNode
  children: ReactNode
}

/** What the forms share that lead into the app. */
export function AccessTemplate({ title, hasBackLink, isCentered, actions, children }: AccessTemplateProps) {
  const Body = isCentered ? Container.Centered : Container
  return (
    <SimplePage title={title} hasBackLink={hasBackLink} withNavBar={false} hideAllWidgets>
      <Body>
        <Column.Main>{children}</Column.Main>
        <Column.Complementary>
          <LoginIllustration />
        </Column.Complementary>
        <ActionsBar.Static inMainColumn>{actions}</ActionsBar.Static>
      </Body>
    </SimplePage>
  )
}
