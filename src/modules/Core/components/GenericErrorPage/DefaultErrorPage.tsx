import { useNavigate } from 'react-router'
import { ErrorPageIllustration } from '@/assets/illustrations/ErrorPageIllustration'
import { DefaultFailIllustration } from '@/assets/illustrations/DefaultFailIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { EMOJIS } from '@/config/constants'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import styles from './DefaultErrorPage.module.css'

/** What users see when the server or a screen fails; telemetry knows the failure by the same id. */
export function DefaultErrorPage({ errorId }: { errorId: string }) {
  const label = useCoreTranslation('DefaultErrorPage')
  const navigate = useNavigate()
  const robot = String.fromCodePoint(EMOJIS.robot)
  return (
    <SimplePage title="" hasBackLink={false} withNavBar={false}>
      <Container.Centered>
        <Column.Main>
          <ErrorPageIllustration width="100%" height={220} />
          <Title tag={TitleTag.H1} size={TitleSize.HEADLINEL}>
            {label('Ref: Oops!', { replace: { robot_emoji: robot } })}
          </Title>
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {label('Ref: Error title')}
          </Title>
          <p>{label('Ref: Error body')}</p>
          <p className="bodyMBold">{label('Ref: Error ID:', { replace: { errorId } })}</p>
          <ActionsBar className={styles.actions}>
            <Button look={ButtonLook.SECONDARY} onClick={() => navigate(pagePaths.Home)}>
              {label('Ref: Back to home')}
            </Button>
          </ActionsBar>
        </Column.Main>
        <Column.Complementary>
          <DefaultFailIllustration />
        </Column.Complementary>
      </Container.Centered>
    </SimplePage>
  )
}
