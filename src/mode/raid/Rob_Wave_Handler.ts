import type { ArgData } from "../../config/ArgData";
import type { Role } from "../../config/ids/Role";
import { row } from "../../config/row";
import { MissionWaveHandler } from "../../mission/wave/MissionWaveHandler";
import { LordProxy } from "../../model/lord/LordProxy";

interface Growth {
    /** Of hit points, attack, physical and magic defence. */
    base: readonly number[];
    /** What each level of the lord adds. */
    level: readonly number[];
}

const HERO = 1;
const HEROES: Growth = { base: [0.1, 0.25, 1, 1], level: [0.11, 0.07, 0.5, 0.5] };
const OTHERS: Growth = { base: [0.3, 0.1, 1, 1], level: [0.15, 0.15, 0.3, 0.3] };

/** The stats of the raiders grow with the player's level. */
export class Rob_Wave_Handler extends MissionWaveHandler {
    override createArg(id: Role): ArgData {
        const { base, level } = row("role", id).type === HERO ? HEROES : OTHERS;
        const lord = LordProxy.instance.vo.level.v;
        return this.getAtt(id)!.scaled(base.map((factor, i) => factor + level[i] * lord));
    }
}
