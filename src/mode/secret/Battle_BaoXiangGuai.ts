/*
 * Runs a timed hunt in which wandering chests are scattered over the field and have to be killed
 * before a countdown ends. Control passes from the start dialog to the choice of heroes and on to
 * the fight, where overUpdate drives the countdown. Defeat comes from that countdown, since isLost
 * always answers false, while victory is left to the check of the base class. A victory is written
 * into the secret that came in with the battle parameter.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { TEAM } from "../../config/hero/team";
import { Role } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { SecretVO } from "../../model/campaign/SecretVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { joinEnemy } from "../fuben/joinEnemy";
import { ModeText } from "../ModeText";
import { AStoryBattle } from "./AStoryBattle";
import { Role_BaoXiangGuai } from "./Role_BaoXiangGuai";

const SECONDS = 30;
const MONSTERS = 50;

/** Half a minute to catch fifty chests that have learnt to walk. */
export class Battle_BaoXiangGuai extends AStoryBattle<SecretVO> {
    protected static override readonly ground = "BATTLE_BG8_jpg";
    private readonly _secret: SecretVO;
    private readonly _count = new FixTimer();

    constructor(param: BattleParam<SecretVO>) {
        super(param);
        this._secret = param.data;
    }

    override initilize(): void {
        super.initilize();
        // Only the width follows the screen: at a scaleX of 1.5 it is floor(870 * 1.5) = 1305,
        // while the height stays 200.
        this.setField(46, 172, Math.floor(870 * Layers.scaleX), 200);
        this.prepare("---");
        BattleManager.instance.layer.bg.addChild(new Image(Battle_BaoXiangGuai.ground));
        this.expectRoles([Role.CHEST_MONSTER]);
        // The countdown is armed here but moves on only when overUpdate calls its update.
        this._count.start(SECONDS, () => this.setResult(false));
        ConfirmFrame.instance.create(Lang.load(ModeText.CHESTS_START, Ink.accent, SECONDS), this.begin, this, false, "AUDIO_CONFIRM");
    }

    private begin(): void {
        this.showBar();
        this.openChoose(TEAM);
    }

    protected override placeFriend(): readonly [number, number] {
        const { rect } = BattleManager.instance;
        return [MathUtils.randRectX(rect), MathUtils.randRectY(rect)];
    }

    protected override layoutEnemies(): void {
        const { rect } = BattleManager.instance;
        for (let i = 0; i < MONSTERS; i++) joinEnemy(new Role_BaoXiangGuai(), MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    }

    /** Checks the time first: if it ends in the frame in which the last monster dies, the hunt is lost. */
    protected override overUpdate(): void {
        // Once the battle has ended the clock must stand still, or it could still run out after a
        // victory and report a defeat.
        if (!BattleManager.isEnd) this._count.update();
        super.overUpdate();
        this.showTime(this._count);
    }

    /**
     * Losing the heroes does not end the hunt here; the callback of the countdown reports the
     * defeat instead.
     */
    protected override get isLost(): boolean {
        return false;
    }

    protected override handleWin(): void {
        super.handleWin();
        // The status belongs to the SecretVO passed in from outside, so the change outlasts this
        // battle.
        this._secret.status.setv(1);
        this.addDropReward(this._secret.rewards);
    }

    /** Removes the monsters that are left, without rewards. */
    protected override handleLose(): void {
        // The base handling is not called, so this is the whole of the defeat: the heroes go idle,
        // the monsters are flagged for removal, and the dialog leads to handleQuit.
        CampManager.instance.changeStatus(ConstRole.AI_IDLE, ConstRole.CAMP_FRIEND);
        for (const monster of TargetUtils.getCamp(ConstRole.CAMP_ENEMY)) monster.kill = true;
        EffectManager.addScreenColor(Ink.bad, 500);
        ConfirmFrame.instance.create(Lang.load(ModeText.CHESTS_FAILED), this.handleQuit, this, false, "AUDIO_FAIL", false, 0.5);
    }

    /**
     * Leads back to the world, where the parent class would go home.
     */
    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.WORLD);
    }

    override destroy(): void {
        super.destroy();
        this._count.destroy();
    }
}
