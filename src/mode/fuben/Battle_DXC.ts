/*
 * Fights the enemies round a cell, with five opponents in the field. The parameter gives the real
 * ones, and standIn fills the free places with weaker substitutes whose roles and skills come from
 * two shuffled lists. The roles announced in initilize have to be those that layoutEnemies takes
 * later, so both use the end of the same list. A victory moves the player on and marks the real
 * enemies.
 */
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { ArgData } from "../../config/ArgData";
import { CommonText } from "../../config/CommonText";
import { TEAM } from "../../config/hero/team";
import { Dungeon } from "../../config/ids/Dungeon";
import { Substitute } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { DXC_FubenVO } from "../../model/fuben/DXC_FubenVO";
import type { DxcElementVO } from "../../model/fuben/DxcElementVO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { ModeText } from "../ModeText";
import { AFubenBattle } from "./AFubenBattle";
import { disguise, placeEnemy } from "./placeEnemy";

/**
 * Two places in front and three behind. The x values are stretched to the width of the screen, the
 * y values are not.
 */
const FRIENDS = [
    [261, 242],
    [261, 339],
    [165, 193],
    [165, 290],
    [165, 387],
];
/**
 * Filled in this order, real enemies first, so these take the rear places at 790 before the two in
 * front.
 */
const ENEMIES = [
    [790, 193],
    [790, 290],
    [790, 387],
    [685, 242],
    [695, 339],
];
/** Skills and strength of the substitutes that fill up to five enemies. */
const SKILLS = [102, 117, 123, 164, 115, 148, 153, 163];
const SHARE = 0.65;
/** Length of an enemy's stat record. */
const NUMBERS = 18;

/** The enemies round a cell of the maze. */
export class Battle_DXC extends AFubenBattle<DxcElementVO[], DXC_FubenVO> {
    protected static override readonly ground = "IMG_DXC_BG_jpg";
    protected override readonly places = FRIENDS;
    /**
     * Shuffled once per battle and used up from the end, so an entry serves one substitute at
     * most.
     */
    private readonly _roles = ArrayUtils.randomSort(Object.values(Substitute));
    private readonly _skills = ArrayUtils.randomSort(SKILLS);

    constructor(param: BattleParam<DxcElementVO[]>) {
        super(param, FubenProxy.instance.getVO(Dungeon.DXC), 2);
    }

    override initilize(): void {
        super.initilize();
        this.setField(0, 130, 960 * Layers.scaleX, 320);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        this.showGround(Battle_DXC.ground);
        this.showTitle();
        const lost = this._param.data.map(({ baseInfo }) => baseInfo.value);
        // Takes the last 5 - lost.length roles, which are the ones that standIn will pop. With 8
        // roles and 2 real enemies the slice starts at 8 - 5 + 2 = 5 and holds the entries 5, 6
        // and 7.
        const standIns = this._roles.slice(this._roles.length - ENEMIES.length + lost.length);
        this.expectRoles([...lost, ...standIns]);
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        // The dungeon must have a record for each of these enemies, as a missing one is not
        // checked for.
        const records = this._param.data.map(({ baseInfo }) => this._fubenVO.curInfo.getAtt(baseInfo.value)!);
        ENEMIES.forEach(([x, y], i) => {
            const isLost = i < records.length;
            // A substitute is based on a random real enemy, so the parameter must hold at least
            // one.
            const vo = new BattleRoleVO(isLost ? records[i] : this.standIn(ArrayUtils.randomOne(records)));
            const role = placeEnemy(vo, x * Layers.scaleX, y);
            disguise(role, isLost ? Lang.load(CommonText.LOST_ONE, null, vo.baseInfo.name) : Lang.load(ModeText.PASSING_DOUBLE), 0.5);
        });
    }

    /** The record of a substitute: another role and skill, with `SHARE` of the stats. */
    private standIn(record: ArgData): ArgData {
        // Collects the numbers in a new array, so the record of the real enemy keeps its own
        // values.
        const numbers = Array.from({ length: NUMBERS }, (_, i) => record.getParam(i));
        // Just these four entries shrink: 1000 becomes 650, while the others are taken over in
        // full.
        for (const i of [1, 2, 3, 4]) numbers[i] *= SHARE;
        // Index 0 holds the role and index 15 the skill. Each pop removes its entry, so the next
        // substitute gets another one.
        numbers[0] = this._roles.pop()!;
        numbers[15] = this._skills.pop()!;
        return new ArgData(numbers.join("&"));
    }

    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    /** Moves the player to his destination and marks the enemies as defeated. */
    protected override handleWin(): void {
        super.handleWin();
        this._fubenVO.curPos = this._fubenVO.tempPos;
        // Substitutes are not part of the parameter, so beating them leaves no mark in the maze.
        for (const { status } of this._param.data) status.setv(1);
    }
}
