import { OFFICES, type Office } from '../../seed/people-table'

const CARRIERS = [
  ['sao-mai', 'Sao Mai Post'],
  ['red-kite', 'Red Kite Express'],
  ['nam-phong', 'Nam Phong Logistics'],
  ['two-rivers', 'Two Rivers Freight'],
  ['paper-boat', 'Paper Boat Delivery'],
].map(([id, name]) => ({ id, name }))

/** The street of each office, and how many carriers collect parcels there. */
const PLACES: Record<Office, [street: string, carriers: number]> = {
  hcm: ['12 Riverside Road, District 1', 5],
  hn: ['3 Lotus Lane, Tay Ho District', 4],
  sg: ['1 Harbour Walk', 2],
  lon: ['Arch 40, Bridge Yard', 3],
  sha: ['88 Century Avenue, Pudong', 1],
  szx: ['6 Science Park Road, Nanshan', 0],
  bkk: ['22 Sukhumvit Road', 2],
  tpe: ['9 Songgao Road, Xinyi District', 1],
  jkt: ['Jalan Sudirman 5', 3],
}

export const SITES = Object.entries(OFFICES).map(([id, office]) => {
  const [name, city] = office.name.split(', ')
  const [street, carriers] = PLACES[id as Office]
  // Seeded requests use the first carrier, so every office with carriers has to offer it.
  return { id, name, address: `${street}, ${city}`, carriers: CARRIERS.slice(0, carriers) }
})
