import type { PhoneEnemyInforVORow } from "../../../src/config/campaign/PhoneEnemyInforVO";
import type { RegionInforVORow } from "../../../src/config/campaign/RegionInforVO";

/** Enemies that the phone describes after each floor of the tower: those of the tower, and those of missions of about the same level. */
const KNOWN_FROM: Record<number, number[]> = {
    1: [230, 240, 241, 320, 321],
    3: [239, 233, 324],
    5: [242, 231, 212, 340],
    6: [322],
    8: [232, 234, 243, 244, 206],
    10: [323, 326],
    12: [325, 205],
    15: [235, 250, 251, 252, 253, 201],
    18: [207, 341, 342],
    20: [238, 263, 328],
    25: [236, 237, 202, 204],
    28: [260, 261, 262, 344],
    30: [327],
    35: [343, 203],
    40: [270, 271, 273, 348, 349],
    45: [272, 347, 329],
    50: [280, 281, 282, 211],
    60: [290, 291, 292, 208, 351],
    65: [300, 301, 302, 345],
    70: [310, 311, 312, 313, 314, 315, 209, 210, 350],
    80: [346],
    105: [330],
};

export const phone_enemy: PhoneEnemyInforVORow[] = Object.entries(KNOWN_FROM).flatMap(([floor, roles]) =>
    roles.map(id => ({ id, type: 1, arg: Number(floor) })),
);

/** The regions of the sheep hunt's ranking. */
export const region: RegionInforVORow[] = [
    "司隶",
    "豫州",
    "冀州",
    "兖州",
    "徐州",
    "青州",
    "荆州",
    "扬州",
    "益州",
    "凉州",
    "并州",
    "幽州",
    "交州",
].map((name, index) => ({ id: index + 1, name }));
