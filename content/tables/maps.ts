type Point = [x: number, y: number];

/** Positions on the map of an area, which is 960 wide: towns by their foot point, in playing order. */
export interface AreaMap {
    towns: Point[];
    tower: Point;
    /** Positions of secrets, each beside something that attracts attention. */
    hidden: Point[];
}

// biome-ignore format: one way a line
const SHORT: AreaMap = {
    towns: [[120, 330], [215, 230], [330, 170], [430, 270], [330, 370], [540, 380], [650, 270], [780, 190]],
    tower: [840, 370], hidden: [[640, 150], [200, 400]],
};

// biome-ignore format: one way a line
const WAYS: AreaMap[] = [
    {
        towns: [[110, 290], [200, 190], [310, 250], [270, 370], [400, 350], [480, 220], [590, 150], [620, 300], [740, 380], [830, 240]],
        tower: [870, 390], hidden: [[400, 140], [520, 400]],
    },
    {
        towns: [[130, 170], [120, 300], [235, 370], [300, 240], [380, 350], [450, 200], [570, 160], [560, 320], [700, 370], [790, 230]],
        tower: [680, 220], hidden: [[220, 170], [470, 400]],
    },
    {
        towns: [[110, 390], [190, 270], [130, 160], [270, 170], [330, 290], [420, 390], [540, 340], [520, 200], [660, 160], [780, 280]],
        tower: [700, 390], hidden: [[400, 160], [240, 390]],
    },
];

const mirror = ({ towns, tower, hidden }: AreaMap): AreaMap => {
    const flip = ([x, y]: Point): Point => [960 - x, y];
    return { towns: towns.map(flip), tower: flip(tower), hidden: hidden.map(flip) };
};

/** From the north-east the road leads west and south, and back. */
export function areaMap(area: number): AreaMap {
    if (area === 1) return SHORT;
    const way = WAYS[area % WAYS.length];
    return [3, 4, 6, 10, 11].includes(area) ? mirror(way) : way;
}

export function townAt(area: number, mission: number): Point {
    const town = areaMap(area).towns[mission - 1];
    if (!town) throw new Error(`the map has no place for mission ${mission} of area ${area}`);
    return town;
}

/** The stages of the guild war: two rows of ten on the way to the upper left. */
export const warMap: AreaMap = {
    towns: Array.from({ length: 20 }, (_, i): Point => {
        const [back, column] = [i >= 10, i % 10];
        return [95 + 85 * (back ? 9 - column : column), (back ? 170 : 350) + 50 * (column % 2)];
    }),
    tower: [60, 480],
    hidden: [
        [260, 290],
        [690, 280],
    ],
};

export const realmMap = (area: number): AreaMap => (area % 2 ? SHORT : mirror(SHORT));
