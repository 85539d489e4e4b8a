import type { ReactNode } from 'react'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'

interface AccessTemplateProps {
  title: string
  hasBackLink?: boolean
  actions: ReactNode
  children: ReactNode
}

/** What the forms share that lead into the app. */
export function AccessTemplate({ title, hasBackLink, actions, children }: AccessTemplateProps) {
  return (
    <SimplePage title={title} hasBackLink={hasBackLink} withNavBar={false} hideAllWidgets>
      <Container>
        <Column.Main>{children}</Column.Main>
        <Column.Complementary>
          <LoginIllustration />
        </Column.Complementary>
        <ActionsBar.Static inMainColumn>{actions}</ActionsBar.Static>
      </Container>
    </SimplePage>
  )
}
