/** The depot's tabs, by the label of the goods in them. */
export const GoodTab = { PROPS: 1, ODDMENTS: 2, BATTLE: 3, TOKENS: 4, EQUIP: 5 } as const;
