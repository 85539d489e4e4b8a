/*
 * Shows a public legal document whose type comes from the path and whose text depends on the
 * current country. The type is translated to a code, the list of countries is loaded, and then the
 * document is fetched for that code and country. For the privacy policy an unknown country
 * interrupts this path: the page asks for a country first, and the query is held back until one
 * has been chosen. Unknown types end in a not-found page, and missing data in a notice with a
 * retry.
 */
import { useState } from 'react'
import { TermsAndConditionsIllustration } from '@/assets/illustrations/TermsAndConditionsIllustration'
import { Card } from '@/components/molecules/Card/Card'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { ERROR_CODES } from '@/config/constants'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { toTable } from '@/helpers/toTable'
import type { Geography } from '@/store/types'
import { useGetPublicLegalDocumentQuery } from '../../api/legalDocuments/legalDocumentsApi'
import { legalDocType } from '../../config'
import { getLegalDocLabel } from '../../helpers/legalChecks'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useGeographies } from '../../hooks/useGeographies'
import { useGeographyChange } from '../../hooks/useGeographyChange'
import GenericErrorPage from '../GenericErrorPage/GenericErrorPage'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { LegalDocument } from './LegalDocument'

/** The type codes of public documents, which differ from those in `legalDocTypeNamesToCodeMap`. */
export const publicLegalDocTypeNamesToCodeMap: Partial<Record<string, string>> = toTable({
  privacy_policy: '224960001',
  geolocation: '224960010',
  terms_of_use: '224960011',
})

interface CountryPromptProps {
  geographies: Geography[]
  onChoice: () => void
}

function CountryPrompt({ geographies, onChoice }: CountryPromptProps) {
  const label = useCoreTranslation('PublicLegalDocPage')
  const changeGeography = useGeographyChange()
  return (
    <>
      <Card>{label('Ref: To view Privacy Policy please select your country.')}</Card>
      <Card>
        <GeographySelector
          geographies={geographies}
          handleGeographySubmit={code => {
            // The country has to change before `onChoice` lowers the flag. If the page rendered
            // with the flag down and the old country still in place, it would raise the flag and
            // ask again.
            changeGeography(code)
            onChoice()
          }}
          defaultOpenModal
        />
      </Card>
    </>
  )
}

/** A legal document that needs no login, in the version for the reader's country. */
export default function PublicLegalDocPage() {
  const label = useCoreTranslation('PublicLegalDocPage')
  const { document_type: type } = usePathParams<'document_type'>()
  const { geographies, isLoading, refetch } = useGeographies()
  const { currentGeoCode: geoCode } = useGeoCode()
  const isKnownCountry = geographies.some(({ code }) => code === geoCode)
  // An empty list says nothing about the country, so it does not count as missing until countries
  // are there. With FR and DE in the list and IT as the current code, the privacy policy needs a
  // choice, while the terms of use do not.
  const isCountryMissing = type === legalDocType.PRIVACY_POLICY && geographies.length > 0 && !isKnownCountry
  // Stays true until the user has chosen: the selector stores the country that it suggests.
  const [needsCountry, setNeedsCountry] = useState(isCountryMissing)
  // On the first render the list may still be empty, which leaves the initial state `false`; this
  // raises it once the list arrives. React allows setting state while rendering, and the test of
  // `!needsCountry` keeps it from looping.
  if (isCountryMissing && !needsCountry) setNeedsCountry(true)
  // `terms_of_use` becomes '224960011'; a type that the table lacks becomes an empty id, which
  // blocks the query and leads to the error page.
  const id = publicLegalDocTypeNamesToCodeMap[type] ?? ''
  // This also decides what a retry repeats: the document query if it was allowed to run, otherwise
  // the list of countries, because a skipped query has nothing to fetch again.
  const canLoad = id !== '' && geographies.length > 0 && !needsCountry
  const document = useGetPublicLegalDocumentQuery({ id, geoCode }, { skip: !canLoad })
  const title = getLegalDocLabel(type, label)

  // Tested before the loading state, so that an unknown type is reported without waiting for the
  // countries.
  if (!id) return <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} withNavbar={false} />
  if (isLoading || document.isFetching) return <LoadingPage />
  return (
    <IllustratedPage
      title={title}
      hasBackLink={false}
      withNavBar={false}
      hideAllWidgets
      illustration={<TermsAndConditionsIllustration />}
    >
      {needsCountry && <CountryPrompt geographies={geographies} onChoice={() => setNeedsCountry(false)} />}
      {!needsCountry && document.currentData && <LegalDocument title={title} html={document.currentData} />}
      {!needsCountry && !document.currentData && (
        <DataNotLoaded onRetry={() => (canLoad ? document.refetch() : refetch())} />
      )}
    </IllustratedPage>
  )
}
