const TILES = 8;

/** The same items in an order of chance. */
export const shuffled = <Item>(items: readonly Item[], random = Math.random): Item[] => {
  const left = [...items];
  const order: Item[] = [];
  while (left.length > 0) order.push(...left.splice(Math.floor(random() * left.length), 1));
  return order;
};

/**
 * What fits the grid. With more subjects than tiles, the last tile stands for all from its own
 * place on.
 */
export const gridTiles = <Item>(order: readonly Item[]): { tiles: Item[]; dataMore: Item[] } =>
  order.length > TILES
    ? { tiles: order.slice(0, TILES - 1), dataMore: order.slice(TILES - 1) }
    : { tiles: [...order], dataMore: [] };
