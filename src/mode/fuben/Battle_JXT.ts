/*
 * Runs a dungeon fight against five copies of the hero passed in as battle data. That hero lends
 * the copies their look, name and skill and later decides which token is paid out, while their
 * stats come from the player's strongest hero, scaled by the dungeon's factors. The list of
 * friendly places serves both sides, because the enemies stand at its reflections.
 */
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { TEAM } from "../../config/hero/team";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { JXT_FubenVO } from "../../model/fuben/JXT_FubenVO";
import { RewardVO } from "../../model/good/RewardVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { ModeText } from "../ModeText";
import { AFubenBattle } from "./AFubenBattle";
import { copyHero } from "./copyHero";
import { disguise, placeEnemy } from "./placeEnemy";

const FRIENDS = [
    [304, 200],
    [304, 276],
    [176, 162],
    [176, 238],
    [176, 315],
];
/** x of the mirror. */
const MIRROR = 960;

/** The mirror: one of the player's heroes steps out of it five times. */
export class Battle_JXT extends AFubenBattle<HeroGameVO, JXT_FubenVO> {
    protected static override readonly ground = "IMG_BATTLE_DJT_BG_jpg";
    protected override readonly places = FRIENDS;

    constructor(param: BattleParam<HeroGameVO>) {
        super(param, FubenProxy.instance.getVO(Dungeon.JXT));
    }

    override initilize(): void {
        super.initilize();
        this.setField(72, 100, 800 * Layers.scaleX, 300);
        this.useStandard();
        this.showGround(Battle_JXT.ground);
        this.showTitle();
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        const { roleInfo, skinID, skillVO } = this._param.data;
        // The assertion needs the player to own at least one hero here.
        const best = LordProxy.instance.vo.hero.getMaxBrHero()!;
        // Reflection changes x only: a friend at 304 faces a copy at 960 - 304 = 656, and one at
        // 176 a copy at 784, before scaling to the screen width.
        for (const [x, y] of FRIENDS) {
            const vo = copyHero(best, roleInfo, this._fubenVO.copyFactors, skinID);
            const role = placeEnemy(vo, (MIRROR - x) * Layers.scaleX, y, skillVO.baseInfo.id, skillVO.level.v);
            disguise(role, Lang.load(ModeText.MIRRORED, null, roleInfo.name), 0.75);
        }
    }

    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override countReward(): RewardVO[] {
        // Each token becomes a reward of its own with amount 1, so a count of 3 gives three
        // entries and a count of 0 an empty list.
        const token = this._param.data.heroInfo.token.id;
        return Array.from({ length: this._fubenVO.randTokens }, () => new RewardVO(token, 1));
    }
}
