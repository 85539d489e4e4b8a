/*
 * Shows one legal text in a card: the title as the page's main heading, the HTML as the body. When
 * the page configuration allows it, the heading also carries a small button that saves the same
 * HTML as a PDF.
 */
import { DownloadIcon } from '@/assets/icons/legacy/DownloadIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import { Size } from '@/config/constants'
import { saveHtmlAsPdf } from '@/helpers/misc/files'
import { legalDocumentsConfig } from '../../pageConfig'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface LegalDocumentProps {
  title: string
  html: string
}

export function LegalDocument({ title, html }: LegalDocumentProps) {
  const label = useCoreTranslation('LegalDocPage')
  // This is `false` instead of an element when downloads are switched off, so the card's `suffix`
  // must accept that value.
  const download = legalDocumentsConfig().shouldDisplayDownloadButton && (
    <Button
      look={ButtonLook.TERTIARY}
      size={Size.SMALL}
      affix={DownloadIcon}
      srOnlyText={label('Download')}
      onClick={() => saveHtmlAsPdf(html)}
    />
  )
  return (
    <Card title={{ tag: TitleTag.H1, size: TitleSize.HEADLINES, children: title, suffix: download }}>
      <HtmlContent>{html}</HtmlContent>
    </Card>
  )
}
