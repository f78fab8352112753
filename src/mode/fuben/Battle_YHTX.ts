/*
 * Runs a sea fight against sixteen pirates and one boss, all measured by the player's strongest
 * hero. The pirates take their stats from that hero's soldiers, with health and attack lowered at
 * random, and the boss is a scaled copy of the hero. Once the boss is placed, it is announced by
 * an event. Title and reward both belong to the battle entry among the sea events.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { ManaManager } from "../../battle/manager/ManaManager";
import { BattleBossPanel } from "../../battle/screen/BattleBossPanel";
import { BattleVO } from "../../battle/vo/BattleVO";
import { fillBattleVO } from "../../battle/vo/fillBattleVO";
import { CommonText } from "../../config/CommonText";
import { TEAM } from "../../config/hero/team";
import { Dungeon } from "../../config/ids/Dungeon";
import { Role } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import { Image } from "../../engine/Image";
import type { ArmyGameVO } from "../../model/army/ArmyGameVO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { SeaEvent } from "../../model/fuben/SeaEvent";
import type { YHTX_FubenVO } from "../../model/fuben/YHTX_FubenVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { AFubenBattle } from "./AFubenBattle";
import { copyHero } from "./copyHero";
import { placeEnemy } from "./placeEnemy";

/**
 * Fills four rows, as layoutEnemies puts four pirates in each.
 */
const PIRATES = 16;
const FRIENDS = [
    [242, 212],
    [242, 289],
    [242, 365],
    [126, 250],
    [126, 326],
];

/** An adventure of the voyage: the serpent of the sea behind a crew of pirates. */
export class Battle_YHTX extends AFubenBattle<null, YHTX_FubenVO> {
    protected static override readonly ground = "BATTLE_BG3_jpg";
    protected override readonly places = FRIENDS;
    /**
     * Exists from construction on, so before layoutEnemies announces a boss, and is released in
     * destroy.
     */
    private readonly _boss = new BattleBossPanel();

    constructor(param: BattleParam<null>) {
        super(param, FubenProxy.instance.getVO(Dungeon.YHTX));
    }

    override initilize(): void {
        super.initilize();
        this.setField(Math.floor(72 * Layers.scaleX), 100, 800, 300);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        BattleManager.instance.layer.bg.addChild(new Image(Battle_YHTX.ground));
        // The text holds the names of the sea events joined by "&"; event ids count from 1 and the
        // split list from 0, hence the subtraction.
        this.showTitle(Lang.load(CommonText.SEA_EVENTS).split("&")[SeaEvent.BATTLE - 1]);
        this.showBar();
        this.expectRoles([Role.SEA_SERPENT, Role.PIRATE]);
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        const best = LordProxy.instance.vo.hero.getMaxBrHero()!;
        // The remainder picks the column and the quotient the row: pirate 6 is in column 2 and row
        // 1, at x 567 + 112 = 679 before scaling and y 210 + 53 = 263.
        for (let i = 0; i < PIRATES; i++)
            placeEnemy(newPirate(best.armyVO), (567 + 56 * (i % 4)) * Layers.scaleX, 210 + 53 * Math.floor(i / 4));
        const vo = copyHero(best, Role.SEA_SERPENT, this._fubenVO.bossFactors);
        // The serpent uses the skill of its own role, but at the level the best hero has reached
        // with his.
        const boss = placeEnemy(vo, 810 * Layers.scaleX, 288, vo.baseInfo.skillID, best.skillVO.level.v);
        EventManager.dispatchEvent(EventName.CREATE_BOSS, boss);
    }

    protected override countReward(): RewardVO[] {
        return row("drop", this._fubenVO.getDropID(SeaEvent.BATTLE)).countReward();
    }

    override destroy(): void {
        super.destroy();
        this._boss.destroy();
    }
}

/** Each has from 0.4 to 0.8 of a soldier's health and attack. */
function newPirate(army: ArmyGameVO): BattleVO {
    // Called once for health and once for attack, so the two are rolled apart: a roll of 6 turns
    // 500 health into 300, while the attack may still get 0.4 or 0.8.
    const share = (): number => 0.1 * MathUtils.randomIntWithMax(4, 8);
    const vo = new BattleVO(Role.PIRATE);
    fillBattleVO(vo, army);
    vo.setHP(army.hp.v * share());
    vo.baseATK.setv(army.attack.v * share());
    // Comes last, after the base values are set.
    vo.updateAll();
    return vo;
}
