/*
 * Shows the name, price and description of a single dish. It loads the whole menu of the facility
 * and day, then picks the dish by its id, and `QueryPage` calls the render function with the
 * loaded menu. An id that is not on the menu leads to the module's start page.
 */
import { Navigate } from 'react-router'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { Layout } from '@/components/templates/Layout/Layout'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useGetMenusQuery } from '../../api'
import { pagePaths } from '../../config'
import { getMenuItem } from '../../helpers/menu'
import { useMenusTranslation } from '../../hooks/useMenusTranslation'
import styles from './ProductDetails.module.css'

export default function ProductDetails() {
  const label = useMenusTranslation('ProductDetails')
  // Everything needed to find the dish is in the path, so the page also works after a reload or
  // from a bookmark, without anything handed over by a list.
  const { facilityId, id, date } = usePathParams<'facilityId' | 'id' | 'date'>()
  const query = useGetMenusQuery({ facilityId, date })
  const title = label('Ref: Page title')
  return (
    <QueryPage query={query} title={title} withNavBar={false}>
      {menu => {
        const product = getMenuItem(menu, id)
        // Without `replace`, going back would return to this page and redirect again.
        if (!product) return <Navigate to={pagePaths.Module} replace />
        // The price is shown as text just as it was received. An empty description leaves out its
        // paragraph, since React renders nothing for an empty string.
        return (
          <SimplePage title={title} withNavBar={false}>
            <Layout>
              <Card>
                <div className={styles.dish}>
                  <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
                    {product.name}
                  </Title>
                  <Title>{product.priceInText}</Title>
                  {product.description && <p>{product.description}</p>}
                </div>
              </Card>
            </Layout>
          </SimplePage>
        )
      }}
    </QueryPage>
  )
}
