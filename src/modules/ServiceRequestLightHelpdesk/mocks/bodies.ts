/**
 * Provides a mock page of three requests that differ in title, category and place.
 */
const places = [
  { title: 'Coffee on the carpet', category: 'Cleaning', buildingText: 'East wing', roomText: '2.14' },
  {
    title: 'Plants for the reception',
    category: 'Soft services',
    buildingText: 'Gatehouse',
    roomText: 'Reception',
  },
  {
    title: 'The door no longer closes',
    category: 'Hard services',
    buildingText: 'East wing',
    roomText: 'Yard',
  },
]

/**
 * The padded index keeps the IDs distinct, from `…000000000001` to `…000000000003`. With equal IDs
 * the list could take them for one request loaded twice.
 */
export const page = {
  data: places.map((details, index) => ({
    ...details,
    id: `7d1f0a52-94c6-4b1e-8f37-${String(index + 1).padStart(12, '0')}`,
    serviceRequestNumber: '0612156',
    createDateTime: '2020-04-20T09:34:46Z',
    affectedPersonFullName: 'Oscar Reid',
  })),
  metadata: { pageSize: 3, pageNumber: 1, hasNextPage: false },
}
