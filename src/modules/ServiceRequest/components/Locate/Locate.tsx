/*
 * Lets the user settle where a service request applies, by searching, browsing the tree, scanning
 * a code or typing a place. The site's locations are loaded here and handed to useLocationChoice,
 * whose result feeds the browse header, the search field and the list. A valid scan ends as a
 * search for the scanned location. A location from the list and a typed place both pass through
 * `choose`, which stores them and moves on to the next step.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Alert } from '@/components/molecules/Alert/Alert'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import { useInnerBack } from '@/helpers/hooks/useInnerBack'
import { isLumora } from '@/modules/Core/helpers/brands'
import { useSite } from '@/modules/Core/hooks/useSite'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { useGetLocationsQuery } from '../../api/serviceRequestTolvApi'
import { tunnelConfiguration } from '../../config'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { LocationItem } from '../../types/location'
import type { RequestLocation, ServiceRequestForm } from '../../types/serviceRequestForm'
import { SiteChangedNotice } from '../SiteChangedNotice/SiteChangedNotice'
import { BrowseHeader } from './BrowseHeader'
import { LocationList } from './LocationList'
import { LocationSearch } from './LocationSearch'
import { ManualLocation } from './ManualLocation'
import { useLocationChoice } from './useLocationChoice'
import { useLocationScan } from './useLocationScan'

interface LocateStepProps {
  myLocation?: RequestLocation
  roomText: string
  handleChange: (fields: Partial<ServiceRequestForm>) => void
  goToNext: () => void
}

/**
 * One shared array, so the fallback keeps its identity from render to render while nothing has
 * loaded.
 */
const none: LocationItem[] = []

export function Locate({ myLocation, roomText, handleChange, goToNext }: LocateStepProps) {
  const label = useServiceRequestTranslation('Locate')
  // Without a site the id is empty and the query below is skipped.
  const { id: siteId = '', name: siteName = '' } = useSite() ?? {}
  // `currentData`, as `data` would still contain the last site's locations.
  const { currentData, isFetching, isError, refetch } = useGetLocationsQuery({ siteId }, { skip: !siteId })
  const locations = currentData ?? none
  // A refetch with locations on screen doesn't count as loading, so the list stays visible. After
  // a switch of site `currentData` is empty again, and the loading state returns.
  const isLoading = !currentData && isFetching
  const choice = useLocationChoice(locations)
  const { browsePath, search } = choice
  const isBrowsing = browsePath.length > 0
  // Active only while a location is open, as at the top goUp has no level to remove.
  useInnerBack(isBrowsing, choice.goUp)
  // The search looks at titles, not ids, so a scanned id is first turned into the location's name.
  // If no titled location has that id, the id itself is searched. The first argument holds the
  // scan back until the locations are here, as the look-up would otherwise run on an empty list.
  const scan = useLocationScan(Boolean(currentData), locationId =>
    search(locations.find(({ id, title }) => id === locationId && title)?.name ?? locationId),
  )
  // The hook stands to the left of `||` so that it runs on each render. On the right it could be
  // skipped, which React's rules for hooks forbid.
  const canScan = useServiceRequestSetupOption('canScanLocationQr') || isLumora()
  const isManualDisabled = useServiceRequestSetupOption('disableManualLocation')
  const [isManualOpen, setIsManualOpen] = useState(false)

  // Callers pass both fields, so that a listed location replaces a typed text and the other way
  // round. The fields are handed over before the step changes.
  function choose(place: Pick<ServiceRequestForm, 'myLocation' | 'roomText'>) {
    handleChange(place)
    goToNext()
  }
  return (
    <StepPage
      title={label('Ref: Top bar title')}
      areActionsInMain
      actions={
        !isBrowsing &&
        !isManualDisabled && (
          <Button look={ButtonLook.TERTIARY} onClick={() => setIsManualOpen(true)}>
            {label('Ref: Enter manual location')}
          </Button>
        )
      }
    >
      {scan.isSiteChanged && <SiteChangedNotice label={label} onDismiss={scan.dismissSiteChange} />}
      <SwitchSite
        sentence={label('Ref: Switch site component intro sentence', {
          replace: { 'site name': siteName },
        })}
        redirectTo={tunnelConfiguration.pathToLocate}
      />
      {isBrowsing ? (
        <BrowseHeader browsePath={browsePath} onUp={choice.goUp} onClose={choice.stopBrowsing} />
      ) : (
        <>
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {label('Ref: Page title')}
          </Title>
          <LocationSearch
            searchString={choice.searchString}
            onSearch={search}
            reachedLimit={choice.reachedLimit}
            canScan={canScan}
            isScanLoading={scan.scanProcessing}
            onScanOpen={scan.reset}
            onScan={result => void scan.read(result)}
          />
        </>
      )}
      <LocationList
        {...choice}
        myLocation={myLocation}
        isLoading={isLoading}
        onRetry={isError ? refetch : undefined}
        onChoose={location => choose({ myLocation: location, roomText: '' })}
      />
      <ManualLocation
        isOpen={isManualOpen && !isLoading}
        roomText={roomText}
        onConfirm={text => choose({ myLocation: undefined, roomText: text })}
        onDismiss={() => setIsManualOpen(false)}
      />
      <Alert
        isOpen={scan.scanError}
        header={label('Ref: Scanner error header')}
        message={label('Ref: Error body')}
        buttons={[label('Ref: ok')]}
        onDismiss={scan.dismissError}
        data-testid="service-request-qr-code-error"
      />
    </StepPage>
  )
}
