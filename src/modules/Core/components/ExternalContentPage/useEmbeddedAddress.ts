/*
 * Works out the address for the iframe. If the store confirms that a service embeds this address
 * for the vendor in the URL, the user's data is exchanged for a token; until that arrives, or if
 * the request fails, the plain address is returned.
 */
import { useEffect, useState } from 'react'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useAppSelector } from '@/store/hooks'
import { usePostVendorCodeMutation } from '../../api/vendor/vendorApi'
import { isVendorOfSite, withToken } from './embeddedAddress'

/** The iframe's address. The pages of the site's vendors get the user's token, as soon as it has loaded. */
export function useEmbeddedAddress(address: string | undefined) {
  const vendorCode = useQueryParams().get('code') ?? ''
  const { contactId: userId, email, firstName, lastName } = useAppSelector(state => state.Core.user)
  const isTrusted = useAppSelector(state =>
    Boolean(address && vendorCode && isVendorOfSite(state.Core.services.list, address, vendorCode)),
  )
  const [postVendorCode] = usePostVendorCodeMutation()
  // Keeps the token with its address, so that after a change of address the old token is not added
  // to the new one.
  const [answer, setAnswer] = useState<{ address: string; token: string }>()

  useEffect(() => {
    if (!isTrusted || !address || !userId) return
    // Only the initial of the last name is sent: "Durand" becomes "D".
    const user = { vendorCode, userId, email, firstName, lastName: lastName?.slice(0, 1) }
    void postVendorCode(user).then(({ data }) => {
      if (data?.token) setAnswer({ address, token: data.token })
    })
  }, [isTrusted, address, vendorCode, userId, email, firstName, lastName, postVendorCode])

  return address && answer?.address === address ? withToken(address, answer.token) : address
}
