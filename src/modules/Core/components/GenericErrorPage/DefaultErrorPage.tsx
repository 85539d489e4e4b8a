/*
 * Shows a fixed apology together with the id it is given. `ErrorBoundary` creates that id and
 * sends the same one to telemetry, so an id quoted by a user leads to the report. The button goes
 * home, and that navigation is also what makes the boundary drop its error.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { ErrorPage } from '@/components/templates/ErrorPage/ErrorPage'
import { ResultHeading } from '@/components/templates/ResultColumns/ResultHeading'
import { EMOJIS } from '@/config/constants'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** Shown when the server or a screen fails. Telemetry has the failure under the same id. */
export function DefaultErrorPage({ errorId }: { errorId: string }) {
  const label = useCoreTranslation('DefaultErrorPage')
  // Needs a router above it, so the boundary that renders this page must be inside one too.
  const navigate = useNavigate()
  // Unlike `fromCharCode`, this also handles code points above 0xFFFF, where many emojis lie.
  const robot = String.fromCodePoint(EMOJIS.robot)
  return (
    <ErrorPage title="">
      <ResultHeading tag={TitleTag.H1}>
        {label('Ref: Oops!', { replace: { robot_emoji: robot } })}
      </ResultHeading>
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINEXS}>
        {label('Ref: Error title')}
      </Title>
      <p>{label('Ref: Error body')}</p>
      <p className="bodySBold">{label('Ref: Error ID:', { replace: { errorId } })}</p>
      <ActionsBar>
        <Button look={ButtonLook.SECONDARY} onClick={() => navigate(pagePaths.Home)}>
          {label('Ref: Back to home')}
        </Button>
      </ActionsBar>
    </ErrorPage>
  )
}
