/*
 * Gives react-redux's hooks this store's types; their behaviour stays the same.
 */
import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, StoreState } from './types'

export const useAppSelector = useSelector.withTypes<StoreState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
