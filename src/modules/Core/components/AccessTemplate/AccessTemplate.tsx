import type { ReactNode } from 'react'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage, type SimplePageProps } from '@/components/templates/SimplePage/SimplePage'

interface AccessTemplateProps extends Pick<
  SimplePageProps,
  'title' | 'hasBackLink' | 'tabTitleWithoutAppName'
> {
  actions: ReactNode
  children: ReactNode
}

/** What the forms share that lead into the app. */
export function AccessTemplate({ actions, children, ...page }: AccessTemplateProps) {
  return (
    <SimplePage {...page} withNavBar={false} hideAllWidgets>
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
