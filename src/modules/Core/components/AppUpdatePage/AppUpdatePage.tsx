import { useEffect, useEffectEvent, useRef } from 'react'
import { ServicesMenuIllustration } from '@/assets/illustrations/ServicesMenuIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { history } from '@/helpers/history'
import { openStore } from '@/helpers/misc/urls'
import { useAppSelector } from '@/store/hooks'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AppUpdateFlags } from './AppUpdatePage.types'

/** Holds every move until the returned function goes home. */
function useHeldNavigation() {
  const release = useRef(() => {})
  useEffect(() => {
    release.current = history.block(() => true)
    return () => release.current()
  }, [])
  return () => {
    release.current()
    history.push(pagePaths.Home)
  }
}

/** Holds the user until they leave for the store or, when the update can wait, go on. */
export default function AppUpdatePage() {
  const label = useCoreTranslation('AppUpdatePage')
  const update = useAppSelector(state => state.Core.appVersionInfo)
  const leave = useHeldNavigation()
  const hasUpdate = Boolean(update?.type)

  const leaveWithoutUpdate = useEffectEvent((isNeeded: boolean) => {
    if (!isNeeded) leave()
  })
  useEffect(() => leaveWithoutUpdate(hasUpdate), [hasUpdate])

  return (
    <Container.Centered>
      <Column.Main>
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {update?.title}
        </Title>
        <p className="bodyMBold">{update?.message}</p>
      </Column.Main>
      <Column.Complementary>
        <ServicesMenuIllustration />
      </Column.Complementary>
      <ActionsBar>
        {update?.type !== AppUpdateFlags.FORCE && <Button onClick={leave}>{label('Continue')}</Button>}
        <Button
          look={update?.type === AppUpdateFlags.FORCE ? ButtonLook.PRIMARY : ButtonLook.SECONDARY}
          onClick={() => openStore(update?.storeUrl ?? '')}
        >
          {label('Ref: GoToStore')}
        </Button>
      </ActionsBar>
    </Container.Centered>
  )
}
