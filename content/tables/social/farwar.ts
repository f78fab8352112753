/*
 * Generates the stages of the guild war and the rewards for progress in it. The map decides how
 * many stages there are, and the ten armies repeat when it has more towns than that. Each army
 * supplies both the enemy descriptions and the wave text, so the two name the same roles.
 */
import type { FarwarInforVORow } from "../../../src/config/union/FarwarInforVO";
import type { FarwarRewardInforVORow } from "../../../src/config/union/FarwarRewardInforVO";
import { BASE, byLevel, goods, rewarded } from "../cells";
import { warLevel } from "../curves";
import { enemy } from "../enemies";
import { warMap } from "../maps";

/** Enemies of the guild war's stages: common soldiers, their support, and the general of the last wave. */
const ARMIES: [many: number, helpers: number[], general: number][] = [
    [240, [241, 242], 206],
    [250, [252, 253], 207],
    [250, [251, 252], 201],
    [260, [262, 261], 204],
    [260, [261, 262], 202],
    [270, [273, 271], 212],
    [270, [272, 273], 347],
    [280, [281], 211],
    [290, [291, 292], 208],
    [310, [314, 311], 350],
];

const STAGES = warMap.towns.length;
const WAVES = 8;
/** Levels below the stage's own, as all members of a guild fight for it. */
const EASE = 4;

/**
 * Helpers join from the second wave and take turns by remainder, the general comes with the last.
 * The first army starts with "12H240&6", goes on with "16H240&7|241&2" and ends with
 * "16H240&13|241&5|206&1".
 */
function waves([many, helpers, general]: (typeof ARMIES)[number]): string {
    return byLevel(WAVES, wave => {
        const helper = helpers[wave % helpers.length];
        const troops = [`${many}&${5 + wave}`];
        if (wave > 1) troops.push(`${helper}&${1 + Math.floor(wave / 2)}`);
        if (wave === WAVES) troops.push(`${general}&1`);
        return `${wave === 1 ? 12 : 16}H${troops.join("|")}`;
    }).join(";");
}

/**
 * Stage 11 would meet the first army again, but at the level of its own id. The background cycles
 * through 1, 2 and 3.
 */
export const union_farwar: FarwarInforVORow[] = byLevel(STAGES, id => {
    const army = ARMIES[(id - 1) % ARMIES.length];
    const [many, helpers, general] = army;
    return {
        id,
        gather_list: "2&3|12&2",
        att_list: [many, ...helpers, general].map(role => enemy(role, warLevel(id) - EASE)).join(";"),
        wave_list: waves(army),
        pos: warMap.towns[id - 1].join("&"),
        bg: 1 + ((id - 1) % 3),
    };
});

export const [union_farwar_reward, reward] = rewarded<FarwarRewardInforVORow>(BASE.farwar, [
    { id: 1, need: 3, gift: goods("UNION_PAY", 30, "GOLD", 30000) },
    { id: 2, need: 6, gift: goods("UNION_PAY", 40, "MERIT", 30) },
    { id: 3, need: 10, gift: goods("UNION_PAY", 60, "OLD_JAR", 1) },
    { id: 4, need: 15, gift: goods("UNION_PAY", 80, "INGOT", 15) },
    { id: 5, need: 20, gift: goods("UNION_PAY", 120, "INGOT", 25, "SKY_WHET", 1) },
]);
