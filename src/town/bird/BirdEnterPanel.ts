/*
 * Leads a bird from choice to the end of its fight. The choosing window delivers the bird to
 * setBird, checkFight tests whether it may start, and fight records and saves the attempt before
 * the battle handler takes over. The handler reports back to setResult, and closing the message
 * there runs endBattle, which restores the town view. The chosen bird is kept in the view's
 * friendVO throughout.
 */
import { CommonText } from "../../config/CommonText";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { BirdBattleEnemyVO } from "../../model/bird/BirdBattleEnemyVO";
import { BirdBattlePlayerVO } from "../../model/bird/BirdBattlePlayerVO";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { endFight, startFight } from "../../model/bird/keepBirds";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import { Bird_Battle_Handler } from "./Bird_Battle_Handler";
import { BirdChoosePanel } from "./BirdChoosePanel";
import { BirdComparePanel } from "./BirdComparePanel";
import { BirdEnterUI } from "./BirdEnterUI";
import { BirdText } from "./BirdText";

/** Sends a bird against the wild one, a few times a day. */
export class BirdEnterPanel extends BasePanel<BirdEnterUI> {
    protected override readonly view = BirdEnterUI;
    protected override readonly daily = true;
    private readonly choose = new BirdChoosePanel(this.setBird, this);
    private readonly compare = new BirdComparePanel();
    private readonly battle = new Bird_Battle_Handler(this.setResult, this);

    /**
     * house is the panel whose UI this page is placed in; place reads it when the page is laid
     * out.
     */
    constructor(private readonly house: BasePanel) {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, this.house.UI!, 25, 66);
    }

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent<BirdEnterUI>): void {
        // The last branch takes every other name and opens the comparison. With no bird chosen,
        // the player's side is an empty text.
        if (nameType === "btnChoose") this.choose.initilize(BirdProxy.instance.sortList);
        else if (nameType === "btnEnter") this.checkFight();
        else this.compare.initilize(this._ui.friendVO?.paperStr ?? "", BirdProxy.instance.enemyVO.paperStr);
    }

    private setBird(bird: BirdVO): void {
        this._ui.friendVO = bird;
        this._ui.refresh();
    }

    /**
     * The checks run from the hardest obstacle to the mildest: no tries left, no bird chosen, then
     * a weak bird. A health share of exactly 0.5 still asks first, while 0.51 goes straight into
     * the fight.
     */
    private checkFight(): void {
        const bird = this._ui.friendVO;
        if (MarkProxy.instance.isFinish(Counter.BIRD_FIGHTS)) EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
        else if (!bird) EffectManager.addPopLang(BirdText.CHOOSE_BIRD);
        else if (bird.hpPer <= 0.5) PromptFrame.instance.create(Lang.load(BirdText.ASK_FIGHT_HURT), () => this.fight(bird));
        else void this.fight(bird);
    }

    /** Counts the fight as lost and saves before it starts, so that closing the page cannot avoid a defeat. */
    private async fight(bird: BirdVO): Promise<void> {
        // Built before startFight, so the fighter is made from the bird as it was before the loss
        // is recorded.
        const own = new BirdBattlePlayerVO(bird);
        startFight(bird);
        // The battle waits for this save; starting it earlier would let the player see the fight
        // before the attempt is stored.
        await StoreProxy.instance.saveAwait();
        // The town view stays hidden during the battle until endBattle resumes it.
        NpcFuncPanel.UI.hide();
        this.battle.start(own, new BirdBattleEnemyVO(BirdProxy.instance.enemyVO));
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    /**
     * Settles the outcome at once but returns a function that shows the message, so the battle
     * handler can decide when it appears.
     */
    private setResult(won: boolean, hp: number): () => unknown {
        const rewards = endFight(this._ui.friendVO!, won, hp);
        // No save is started for a defeat, as the one made before the battle already counts the
        // fight as lost.
        if (!won) return () => ConfirmFrame.instance.create(Lang.load(BirdText.FIGHT_LOST), this.endBattle, this, false, "AUDIO_FAIL");
        // The save begins now and is awaited only in the returned function, so it can run in the
        // meantime and the victory is stored before it is announced.
        const saved = StoreProxy.instance.saveAwait();
        const finish = (): void => {
            // The battle is cleared away before the reward frame opens.
            this.endBattle();
            RewardGetFrame.instance.create(rewards);
        };
        return async () => {
            await saved;
            ConfirmFrame.instance.create(Lang.load(BirdText.FIGHT_WON), finish, null, false, "AUDIO_BIRD_CHEER");
        };
    }

    private endBattle(): void {
        SoundManager.audio.stopAll();
        this.battle.remove();
        // Brings the number of tries up to date and lets the view drop a bird that came back
        // without health.
        this._ui.refresh();
        NpcFuncPanel.UI.resume();
    }

    override destroy(): void {
        // The battle handler and both windows were created by this page, so they end with it.
        for (const part of [this.battle, this.choose, this.compare]) part.destroy();
        super.destroy();
    }
}
