import { gatewayPath } from '@/api/gatewayPath'
import { tolvApi } from '@/api/tables'
import { mockResponse } from '../../mocks/mockResponse'

interface VendorUser {
  vendorCode: string
  userId?: string
  email?: string
  firstName: string
  lastName?: string
}

export const vendorApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    /** A token that identifies the user to an outside vendor's page. */
    postVendorCode: build.mutation<{ token?: string } | null, VendorUser>({
      query: ({ vendorCode, userId, email, firstName, lastName }) => ({
        url: gatewayPath`/v1/vendor/${vendorCode}/token`,
        method: 'POST',
        data: { id: userId, email, firstName, lastName },
        // The vendor's page is already open, and works without the token.
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.postVendorCode,
      }),
    }),
  }),
})

export const { usePostVendorCodeMutation } = vendorApi
