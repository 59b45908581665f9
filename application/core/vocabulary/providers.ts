/** The name of the unit that holds teleconsultations. */
export const TelemedicineProviderName = 'TELECONSULTA - DIGITAL';

/** The heading above the group's own units. */
export const OwnNetworkTitle = 'Rede própria';

/** `tipoPessoa` of a provider: a person or a company. */
export const PersonTypeEnum = { PF: 1, PJ: 2 } as const;

/** How a search names its place: by a city, or by a position. */
export const TypeLocalidadeEnum = { CITY: 'Cidade', COORDINATES: 'Coordenadas' } as const;

export const OrdersEnum = { ASC: 'ASC', DESC: 'DESC' } as const;
export type OrdersEnum = (typeof OrdersEnum)[keyof typeof OrdersEnum];
