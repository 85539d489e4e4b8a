import { useNavigate } from 'react-router'
import { PlusSignIcon } from '@/assets/icons/legacy/PlusSignIcon'
import { ToolIcon } from '@/assets/icons/legacy/ToolIcon'
import { WarningOutlinedIcon } from '@/assets/icons/legacy/WarningOutlinedIcon'
import { BackgroundWidgetServiceRequestIllustration } from '@/assets/illustrations/BackgroundWidgetServiceRequestIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TileList } from '@/components/molecules/Tile/TileList'
import { Widget } from '@/components/molecules/Widget/Widget'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { Size } from '@/config/constants'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { pagePaths } from '../../config'
import { formatSrForTile } from '../../helpers/formatSrForTile'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useRequestList } from '../../hooks/useRequestList'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { TilePlaceholders } from '../Home/TilePlaceholders'

const SHOWN = 3

/** The home page's look at the newest requests. */
export function ServiceRequestWidget() {
  const label = useServiceRequestTranslation('Widget')
  const { currentLanguageCode } = useLanguage()
  const navigate = useNavigate()
  const { data: requests = [], isError, isLoading } = useRequestList({ useErrorBoundary: false })
  const tiles = requests.slice(0, SHOWN).map(request => formatSrForTile(request, label, currentLanguageCode))

  return (
    <Widget id="service-request-widget">
      <Widget.Header illustration={<BackgroundWidgetServiceRequestIllustration />}>
        <Widget.Title>
          <Title tag={TitleTag.H2}>{label('Ref: Service request')}</Title>
          {tiles.length > 0 && (
            <Widget.Link to={pagePaths.Module}>
              {label('see all (as in see all items)', { textTransform: 'capitalize' })}
            </Widget.Link>
          )}
        </Widget.Title>
      </Widget.Header>
      <Widget.Body>
        {isLoading && <TilePlaceholders count={SHOWN} />}
        {tiles.length > 0 && (
          <TileList>
            {tiles.map(({ id, title, description, addendum }) => (
              <Tile
                key={id}
                title={title}
                description={description}
                tags={[{ name: '', element: addendum }]}
                onClick={() => navigate(`${getRequestPath('Details', id)}?fromWidget=1`)}
              />
            ))}
          </TileList>
        )}
        {tiles.length === 0 && !isLoading && (
          <WidgetPlaceholder
            icon={isError ? <WarningOutlinedIcon aria-hidden /> : <ToolIcon aria-hidden />}
            title={label(isError ? 'Something went wrong, data not loaded' : 'Ref: Placeholder body')}
          />
        )}
      </Widget.Body>
      <Widget.Footer>
        <Button
          size={Size.SMALL}
          fullWidth
          contentCenterAlign
          affix={PlusSignIcon}
          onClick={() => navigate(pagePaths.Create)}
        >
          {label('Ref: New request button')}
        </Button>
      </Widget.Footer>
    </Widget>
  )
}
