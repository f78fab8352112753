/*
 * Runs a hunt against the clock that is scored by dead sheep. After the choice of heroes,
 * layoutEnemies shows the score and starts both the sheep and the battle timer, and listenDead
 * then counts the catches from the death event and refills a thin flock. Both result getters
 * answer false, so the end comes from onTimeout, which stops the scoring and hands the score to
 * the result panel.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { TEAM } from "../../config/hero/team";
import { Role } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { place } from "../../engine/Place";
import { SheepProxy } from "../../model/boss/SheepProxy";
import { PopText } from "../../ui/effects/PopText";
import { AModeBattle } from "../AModeBattle";
import { ModeText } from "../ModeText";
import { SheepHandler } from "./SheepHandler";
import { SheepResultPanel } from "./SheepResultPanel";

const SECONDS = 60;
/** With fewer sheep on the field each catch spawns a new one. */
const FLOCK = 20;

/** A minute to catch as many sheep as one can; nobody wins or loses. */
export class Battle_Sheep extends AModeBattle<null> {
    protected static override readonly ground = "IMG_SHEEP_GAME_BG_jpg";
    /**
     * The result panel receives this same object, not a copy of its number.
     */
    private readonly _score = new snum();
    private readonly _sheep = new SheepHandler();
    private readonly _label = new PopText();
    private _result: SheepResultPanel | null = null;

    constructor(param: BattleParam<null>) {
        super(param, "BGM_BATTLE_SHEEP");
    }

    override initilize(): void {
        super.initilize();
        this.setField(50, 140, Math.floor(860 * Layers.scaleX), 260);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        this.showGround(Battle_Sheep.ground);
        this.showTitle("");
        this.showBar();
        this.expectRoles([Role.SHEEP]);
        this.openChoose(TEAM, ModeText.CHOOSE_FOR_SHEEP);
        // The listener sits on the global event manager and would outlive the battle, so destroy
        // removes it with the same arguments.
        EventManager.addListener(EventName.ROLE_DEAD, this.listenDead, this);
    }

    protected override placeFriend(): readonly [number, number] {
        const { rect } = BattleManager.instance;
        return [MathUtils.randRectX(rect), MathUtils.randRectY(rect)];
    }

    protected override layoutEnemies(): void {
        this._label.scale.set(0.6);
        Layers.frameLayer.addChild(this._label);
        place(this._label, { centerX: 0, top: 5 });
        this.showScore();
        this._sheep.start();
        // The minute starts here and not in initilize, so choosing heroes costs no time.
        this._timer.start(SECONDS, this.onTimeout, this);
    }

    private showScore(): void {
        this._label.text = Lang.load(ModeText.SHEEP_CAUGHT, Ink.good, this._score.v);
    }

    listenDead({ data: role }: GameEvent<BaseRole>): void {
        // Deaths after the end, in the player's own camp or of any other kind of role do not
        // score.
        if (BattleManager.isEnd || role.camp !== ConstRole.CAMP_ENEMY || role.vo.baseInfo.id !== Role.SHEEP) return;
        this._score.add(1);
        this.showScore();
        // A count of 19 brings in one sheep, a count of 20 none.
        if (CampManager.instance.getNum(ConstRole.CAMP_ENEMY) < FLOCK) this._sheep.random_one(1);
    }

    protected override overUpdate(): void {
        super.overUpdate();
        // The sheep run on a timer of their own, which needs this call to advance and halts itself
        // once the battle has ended.
        this._sheep.update();
        this.showTime(this._timer);
    }

    /**
     * An empty field is no victory, since more sheep keep coming until the time is up.
     */
    protected override get isWon(): boolean {
        return false;
    }

    protected override get isLost(): boolean {
        return false;
    }

    onTimeout(): void {
        // Set first, because listenDead and the sheep timer both test it: from here on the score
        // that the panel shows can no longer change.
        BattleManager.isEnd = true;
        this.handleFinish();
        this._result = new SheepResultPanel(this);
        this._result.initilize(this._score);
        CampManager.instance.changeStatus(ConstRole.AI_WIN, ConstRole.CAMP_FRIEND);
        SoundManager.audio.play("AUDIO_REWARD_FUNC");
    }

    protected override handleFinish(): void {
        super.handleFinish();
        this._label.visible = false;
    }

    /** Opens the pause dialog again when the lobby cannot be loaded. */
    override async handleQuit(): Promise<void> {
        // The result is read after the wait, so a hunt that ended meanwhile is noticed. With the
        // result panel open, a failed load does not bring up the pause dialog over it.
        if (!(await SheepProxy.instance.gotoScene()) && !this._result) this._title?.onPanel({ nameType: "btnOption", data: null });
    }

    override destroy(): void {
        super.destroy();
        EventManager.removeListener(EventName.ROLE_DEAD, this.listenDead, this);
        this._sheep.destroy();
        this._label.destroy();
        // There is no panel if the player left before the time was up.
        this._result?.destroy();
        this._result = null;
    }
}
