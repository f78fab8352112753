/*
 * Stages a fight against one guard who grows with the player's recorded victories. As long as the
 * chest is unopened, it has to be tapped, and its reward and dialogue closed, before the choice of
 * heroes opens; after that a visit goes straight to the choice. The recorded wins set the guard's
 * strength, his tricks and whether a victory pays, so handleWin raises them last. The boss bar
 * follows the guard and then his living copies by way of an event.
 */
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { ArgData } from "../../config/ArgData";
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Dialog } from "../../config/ids/Dialog";
import { Honor } from "../../config/ids/Progress";
import { Reward } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Image } from "../../engine/Image";
import { RewardUtils } from "../../model/good/RewardUtils";
import { award } from "../../model/mark/award";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { giveSkill } from "../fuben/giveSkill";
import { joinEnemy } from "../fuben/joinEnemy";
import { ModeText } from "../ModeText";
import { AStoryBattle } from "./AStoryBattle";
import { Boss_Secret_Guard } from "./Boss_Secret_Guard";

/**
 * Passed to openChoose, where the other story battles pass the TEAM imported from the hero config.
 */
const TEAM = 10;

/** The room behind a number of the telephone, whose guard learns from every defeat. */
export class Battle_Secret_Room extends AStoryBattle<null> {
    protected static override readonly ground = "BG_SECRET_ROOM_jpg";
    protected override open_late_skill = false;
    /**
     * Null if the chest was opened on an earlier visit, and again after it has been tapped or the
     * battle destroyed.
     */
    private _chest: Image | null = null;

    constructor(param: BattleParam<null>) {
        super(param, "");
    }

    override initilize(): void {
        super.initilize();
        this.setField(46, 172, Math.floor(870 * Layers.scaleX), 200);
        this.prepare(Lang.load(ModeText.SECRET_ROOM));
        this.showGround(Battle_Secret_Room.ground);
        this.expectRoles([this.record.id]);
        if (MarkProxy.instance.isFinish(Counter.SECRET_ROOM_CHEST)) this.begin();
        else this.addChest();
    }

    private addChest(): void {
        const chest = new Image("IMG_BOX_CLOSE_png");
        Layers.stand(chest, 446, 172);
        chest.eventMode = "static";
        // Listening once, together with removing the chest first in openChest, keeps a second tap
        // from paying the reward again.
        chest.once("pointertap", this.openChest, this);
        Layers.frameLayer.addChild(chest);
        this._chest = chest;
        DialogFrame.instance.create(Dialog.SECRET_CHEST);
        SoundManager.music.play("BGM_SECRET");
    }

    private openChest(): void {
        this.removeChest();
        // This is the same counter that initilize tests to decide whether the chest is shown. The
        // fight waits for two frames in turn: closing the reward opens the dialogue, whose
        // callback is begin.
        const rewards = award(Counter.SECRET_ROOM_CHEST, Reward.SECRET_ROOM_CHEST);
        RewardGetFrame.instance.create(rewards, () => DialogFrame.instance.create(Dialog.SECRET_CHEST_OPENED, this.begin, this));
    }

    private begin(): void {
        this.showBar();
        this.openChoose(TEAM);
        SoundManager.music.play("BGM_BATTLE_SECRET");
    }

    /** Four in a row, the later ones behind. */
    protected override placeFriend(index: number): readonly [number, number] {
        // Index 5 stands in column 1 of row 1: x is (295 - 56) * scaleX = 239 * scaleX, and y is
        // 239 + 56 = 295. Only x is scaled.
        return [(295 - 56 * (index % 4)) * Layers.scaleX, 239 + 56 * Math.floor(index / 4)];
    }

    /**
     * Read from the honor record on each access, so the value changes as soon as handleWin has
     * added a victory.
     */
    private get wins(): number {
        return HonorProxy.instance.row(Honor.SECRET_ROOM_WINS).curAmount;
    }

    /**
     * Each access parses the config value into a new object, which is why layoutEnemies reads it
     * once and uses that one for both the guard and his skill.
     */
    private get record(): ArgData {
        return new ArgData(ArrayUtils.snumToNumArr(DefineData.ARG_SECRET_GUARD));
    }

    protected override layoutEnemies(): void {
        const { record } = this;
        // Half as much again for each victory and without an upper limit: 1 with no wins, 1.5
        // after one, 2.5 after three.
        const factor = 1 + 0.5 * this.wins;
        const guard = new Boss_Secret_Guard(this.wins, new BattleRoleVO(record, factor, factor));
        joinEnemy(guard, 785 * Layers.scaleX, 350);
        giveSkill(guard, record);
        guard.skill.setAuto(SkillManaType.SHARE);
        this.watch(guard);
    }

    /** The bar shows the guard's health, and then that of each copy that outlives him. */
    private watch(guard: BaseRole): void {
        EventManager.dispatchEvent(EventName.CREATE_BOSS, guard);
        guard.once(RoleEvent.DEAD, () => {
            // Skipping dead roles keeps one that is still listed in its camp from being watched
            // again. When nobody is alive the chain ends.
            const next = TargetUtils.getCamp(ConstRole.CAMP_ENEMY).find(role => !role.isDead);
            if (next) this.watch(next);
        });
    }

    /** Only the first victory pays. */
    protected override handleWin(): void {
        super.handleWin();
        // The victory being handled is not counted yet, so zero means that it is the first. If
        // addProcess ran earlier, this reward would never be paid.
        if (!this.wins) {
            this._dropArr = row("reward", Reward.SECRET_ROOM_FIRST_WIN).list;
            RewardUtils.addMulti(this._dropArr, false);
        }
        HonorProxy.instance.row(Honor.SECRET_ROOM_WINS).addProcess(1);
    }

    protected override handleLose(): void {
        this.showDefeat(2);
    }

    /**
     * Called on opening and again on destroy; the second call finds null and does nothing.
     */
    private removeChest(): void {
        this._chest?.removeFromParent();
        this._chest = null;
    }

    override destroy(): void {
        super.destroy();
        this.removeChest();
    }
}
