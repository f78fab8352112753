/*
 * Plays a scripted battle in stages: a dialogue, the entrance of the keeper, two more dialogues,
 * then the choice of heroes and the horde. Each stage is started by the callback of the dialogue
 * or timer before it. The enemies come from one stage record of the realm, whose first entry
 * becomes the keeper and whose ordinary entries fill the horde. Until layoutEnemies has set the
 * placed flag neither side can win, because the camps are still incomplete.
 */
import { Rectangle } from "pixi.js";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroStatus } from "../../battle/role/BattleHeroStatus";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { TEAM } from "../../config/hero/team";
import { Counter } from "../../config/ids/Counter";
import { Dialog } from "../../config/ids/Dialog";
import { Reward } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { award } from "../../model/mark/award";
import { RealmProxy } from "../../model/realm/RealmProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { AStoryBattle } from "./AStoryBattle";

const HORDE = 100;
/**
 * Positions by team index, with x before scaling. An index above 4 has no entry and would fail on
 * destructuring, so the team may hold five heroes at most.
 */
const PLACES = [
    [310, 251],
    [310, 355],
    [184, 199],
    [184, 304],
    [184, 408],
];

/** The story of the realms' gate as a battle: its keeper and a hundred men against five heroes with their soldiers. */
export class Battle_Story_Unlock_Door extends AStoryBattle<null> {
    protected static override readonly ground = "IMG_EVIL_ENTER_BG_jpg";
    /** Who fights on the first large stage behind the gate, its lead first. */
    private readonly _records = RealmProxy.instance.list.find(stage => stage.isLarge)!.baseInfo.attArr;
    /**
     * Set by showKeeper. The chain of dialogues puts that before layoutEnemies, which relies on it
     * not being null.
     */
    private _keeper: BaseRole | null = null;
    /** Both sides are on the field, so the battle can be won or lost. */
    private _placed = false;

    constructor(param: BattleParam<null>) {
        super(param, "");
    }

    override initilize(): void {
        super.initilize();
        this.setField(88, 158, Math.floor(800 * Layers.scaleX), 280);
        this.prepare(row("role", this._records[0].id).name);
        // The title exists only after prepare. It carries the keeper's name and stays hidden
        // through the opening dialogues, until begin shows it.
        this._title!.setVisible(false);
        this.showGround(Battle_Story_Unlock_Door.ground);
        DialogFrame.instance.create(Dialog.GATE_BROKEN, this.showKeeper, this);
    }

    private showKeeper(): void {
        EffectManager.addScreenColor(Ink.bad, 300);
        const vo = new BattleRoleVO(this._records[0]);
        // He enters idle, so that he does not fight during the dialogues and the choice of heroes;
        // layoutEnemies wakes him.
        this._keeper = RoleFactory.createRole(ConstRole.CAMP_ENEMY, vo, 860 * Layers.scaleX, 307, ConstRole.AI_IDLE);
        this._active = true;
        SoundManager.music.play("BGM_BATTLE_SECRET");
        this._timer.start(1.5, () => DialogFrame.instance.create(Dialog.GATE_GUARD, this.callHorde, this));
    }

    /** The next dialogue starts later, as the current one is closed only after this callback. */
    private callHorde(): void {
        EffectManager.addScreenColor(Ink.plain, 300);
        this._timer.start(0.3, () => DialogFrame.instance.create(Dialog.GATE_HORDE, this.begin, this));
    }

    private begin(): void {
        this._title!.setVisible(true);
        this.showBar();
        this.openChoose(TEAM);
    }

    protected override placeFriend(index: number): readonly [number, number] {
        const [x, y] = PLACES[index];
        return [x * Layers.scaleX, y];
    }

    /**
     * Gives each hero as many soldiers as his armyNum says, scattered around the entry of PLACES
     * that has his index; a hero with none adds nobody.
     */
    protected override chooseCallback(heroes: readonly BattleHeroStatus[]): void {
        super.chooseCallback(heroes);
        heroes.forEach(({ vo }, index) => {
            const [x, y] = PLACES[index];
            for (let i = 0; i < vo.armyNum.v; i++) {
                const soldier = RoleFactory.createArmy(ConstRole.CAMP_FRIEND, vo.armyVO);
                soldier.setLocation(beside(x, 60), beside(y, 37));
                soldier.changeStatus(ConstRole.AI_STAND);
            }
        });
    }

    protected override layoutEnemies(): void {
        // With a scaleX of 1 the horde appears between x 650 and 810 and between y 205 and 405.
        // Only the left edge moves with the scale.
        const gate = new Rectangle(650 * Layers.scaleX, 205, 160, 200);
        const men = this._records.filter(record => !record.isBoss);
        for (let i = 0; i < HORDE; i++) {
            // Deals the records out in turn: three ordinary men would appear 34, 33 and 33 times.
            // At least one record without isBoss is needed, as a remainder by zero gives no valid
            // index.
            const vo = new BattleRoleVO(men[i % men.length]);
            RoleFactory.createRole(ConstRole.CAMP_ENEMY, vo, MathUtils.randRectX(gate), MathUtils.randRectY(gate), ConstRole.AI_STAND);
        }
        this._keeper!.changeStatus(ConstRole.AI_STAND);
        this._bar.initilize(this._keeper!);
        // Comes last, when the keeper and the whole horde are in place, and opens both result
        // checks.
        this._placed = true;
    }

    /**
     * Before the horde arrives the count of enemies says nothing about a victory, and the friendly
     * camp is empty before the choice of heroes, so both getters wait for the flag.
     */
    protected override get isWon(): boolean {
        return this._placed && super.isWon;
    }

    /** Lost only when the soldiers are dead too. */
    protected override get isLost(): boolean {
        return this._placed && CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override handleWin(): void {
        // The reward is stored before the dialogue opens, so it is ready when the base victory
        // handling runs. That handling waits for the dialogue's callback.
        this._dropArr = award(Counter.REALM_OPENED, Reward.REALM_GATE);
        DialogFrame.instance.create(Dialog.GATE_WON, () => super.handleWin());
    }

    protected override handleLose(): void {
        HeroManager.instance.handleLose();
        this.showDefeat();
    }

    override destroy(): void {
        super.destroy();
        this._keeper = null;
    }
}

/**
 * Moves a place by a random whole number to either side: beside(310, 60) stays within 250 and 370.
 */
const beside = (place: number, most: number): number => place + MathUtils.randomDir() * MathUtils.randomIntWithMax(0, most);
