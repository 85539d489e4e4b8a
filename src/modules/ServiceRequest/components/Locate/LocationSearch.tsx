/*
 * Search field for locations, with an optional scan button beside it and a notice below once the
 * results reach their limit. The text and the scan's progress belong to the parent, which hears of
 * changes through the callbacks.
 */
import { QrCodeIcon } from '@/assets/icons/legacy/QrCodeIcon'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { QrCodeReader, type QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { SearchBar } from '@/components/molecules/SearchBar/SearchBar'
import { Size } from '@/config/constants'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

interface LocationSearchProps {
  searchString: string
  /**
   * The parent may leave `searchString` as it was: in the Locate step, text below the minimum
   * keyword length is ignored.
   */
  onSearch: (text: string) => void
  /** The maximum number of results, once it has been reached. */
  reachedLimit?: number
  canScan: boolean
  /**
   * True while a scanned code is being validated, which puts the scan button in its loading state.
   */
  isScanLoading: boolean
  /**
   * In the Locate step this resets the scan, so an earlier error or notice of a changed site is
   * gone before a new attempt.
   */
  onScanOpen: () => void
  onScan: (result: QrScanResult) => void
}

export function LocationSearch(props: LocationSearchProps) {
  const { searchString, onSearch, reachedLimit, canScan, isScanLoading, onScanOpen, onScan } = props
  const label = useServiceRequestTranslation('Locate')
  return (
    <SearchBar
      searchString={searchString}
      handleChange={onSearch}
      placeholder={label('Ref: search location by keywords', { textTransform: 'capitalize' })}
      srOnlyText={label('Ref: Open the location search field')}
      collapsible
      data-testid="locate-search-bar"
      right={
        canScan && (
          <div data-testid="service-request-qr-code">
            <QrCodeReader
              label={label}
              title={label('Ref: Scan QR Code')}
              buttonLabel={label('Ref: Scan QR Code')}
              buttonProps={{
                look: ButtonLook.SECONDARY,
                size: Size.SMALL,
                affix: QrCodeIcon,
                loading: isScanLoading,
                fullWidth: true,
              }}
              onOpen={onScanOpen}
              onQrCodeScan={onScan}
            />
          </div>
        )
      }
      below={
        reachedLimit && (
          <Notification
            look={NotificationLook.DETAILS}
            title={label('Ref: Search Result is limited to:', { replace: { limit: reachedLimit } })}
          />
        )
      }
    />
  )
}
