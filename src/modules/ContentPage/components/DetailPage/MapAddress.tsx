/*
 * Shows a page's address and map picture in a card, which links to the map service if the address
 * has a street line. The formatted lines serve both the link and the visible text. Without a link
 * the card depends on the picture: an error while loading it is kept in the state, and the next
 * render then returns nothing.
 */
import { useState } from 'react'
import { DefaultPlaceholderImage } from '@/assets/pictures/DefaultPlaceholderImage'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { Photo } from '@/components/molecules/ItemPicture/Photo'
import { useImage } from '@/helpers/hooks/useImage'
import type { Label } from '@/helpers/hooks/useLabel'
import { prepareAddress } from '@/helpers/misc/format'
import type { ContentPageDetail } from '../../types/contentPage'
import styles from './MapAddress.module.css'

const readAddress = (page: ContentPageDetail) =>
  prepareAddress({
    line1: page.addressLine1,
    line2: page.addressLine2,
    line3: page.addressLine3,
    city: page.addressCity,
    stateOrProvince: page.addressState,
    postalCode: page.addressPostalCode,
    country: page.addressCountry,
  })

/** Undefined for an address without a street, which the map service can't find. */
function getMapLink(page: ContentPageDetail, lines: string[]) {
  if (!page.addressLine1 && !page.addressLine2 && !page.addressLine3) return undefined
  // Each part is encoded on its own, after the lines are joined. The name "Quiet & calm" becomes
  // "Quiet%20%26%20calm", so its ampersand can't start another query parameter.
  const [address, name] = [lines.join(', '), page.name ?? ''].map(encodeURIComponent)
  return `https://maps.apple.com/?z=17&address=${address}&q=${name}`
}

interface MapAddressProps {
  contentPage: ContentPageDetail
  label: Label
}

export function MapAddress({ contentPage, label }: MapAddressProps) {
  const lines = readAddress(contentPage)
  const link = getMapLink(contentPage, lines)
  const { mapImageId } = contentPage
  const map = useImage(mapImageId)
  // Keeps the source that failed rather than a flag, so a page with another picture isn't hidden
  // because of the earlier failure.
  const [damagedMap, setDamagedMap] = useState<typeof map>()
  // A town beside the drawing for lost images would say nothing.
  if (!link && (map === undefined || map === damagedMap)) return null

  // The wrapper listens in the capture phase because an image's load error doesn't bubble. The
  // lines have their index as key, as two of them may hold the same text.
  const place = (
    <>
      {mapImageId && (
        <div className={styles.map} onErrorCapture={() => setDamagedMap(map)}>
          <Photo src={map} title={label('map')} standIn={<DefaultPlaceholderImage aria-hidden />} />
        </div>
      )}
      {lines.length > 0 && (
        <address>
          {lines.map((line, index) => (
            <Title key={index} tag={TitleTag.PARAGRAPH} size={TitleSize.BODYSBOLD}>
              {line}
            </Title>
          ))}
        </address>
      )}
    </>
  )
  return (
    <Card className={styles.card}>
      {link ? (
        <a href={link} className={styles.place}>
          {place}
        </a>
      ) : (
        <div className={styles.place}>{place}</div>
      )}
    </Card>
  )
}
