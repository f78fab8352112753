/*
 * Sets the opponent against the player's bird and lets the player swap, feed or send out that
 * bird. The bird is kept in BirdPkProxy.battleBird, which must be set before the panel opens;
 * choosing and feeding change it and then redraw the player's side. A start that passes the checks
 * goes to the lobby, with the enemy the view has built.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { feedBird } from "../../model/bird/keepBirds";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import type { RankData } from "../../net/req/rank/RankData";
import { BirdChoosePanel } from "../../town/bird/BirdChoosePanel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { QuickBuyFrame } from "../../ui/frames/QuickBuyFrame";
import { BirdPkSearchUI } from "./BirdPkSearchUI";
import { BirdPkText } from "./BirdPkText";

/** The opponent that was found, beside the bird that is to fight him. */
export class BirdPkSearchPanel extends TweenPanel<BirdPkSearchUI> {
    protected override readonly view = BirdPkSearchUI;
    private readonly choose = new BirdChoosePanel(this.setBird, this);

    /**
     * Asks of the lobby no more than startBattle, so the panel can also be opened without
     * BirdPkPanel, as the example does.
     */
    constructor(private readonly lobby: { startBattle(enemy: BirdVO, nickname: string): unknown }) {
        super(true, 1, "IMG_BIRD_PK_BG_jpg");
        this.open_frame_hide = true;
    }

    /** A new day heals the birds. */
    override layout(): void {
        super.layout();
        this.listen(EventName.NEW_DAY, () => {
            if (this.isOpen) this._ui.refreshMine();
        });
    }

    initilize(opponent: RankData): void {
        this.show();
        this._ui.initilize(opponent);
    }

    override onPanel({ nameType }: PanelEvent<BirdPkSearchUI>): void {
        switch (nameType) {
            case "btnDeny":
                this.close();
                SoundManager.audio.play("AUDIO_CANCEL");
                break;
            case "btnStart":
                void this.start();
                break;
            case "btnChoose":
                // Banned birds are left out of the choice, but start() checks again because the
                // ban list may change while the panel is open.
                this.choose.initilize(BirdProxy.instance.sortList.filter(({ baseInfo }) => !BirdPkProxy.instance.isBanBird(baseInfo.id)));
                break;
            case "btnAdd":
                this.checkHeal();
        }
    }

    /** The list of banned birds changes daily, so it may have to be requested again. */
    private async start(): Promise<void> {
        const arena = BirdPkProxy.instance;
        const bird = arena.battleBird!;
        if (bird.curHP.v <= 0) EffectManager.addPopLang(BirdPkText.TIRED);
        else if (!arena.banList && !(await arena.reqBanList())) return;
        else if (arena.isBanBird(bird.baseInfo.id)) EffectManager.addPopLang(BirdPkText.BANNED);
        else this.lobby.startBattle(this._ui.enemyVO, this._ui.txtEnemy.text);
    }

    private setBird(bird: BirdVO): void {
        BirdPkProxy.instance.battleBird = bird;
        this._ui.refreshMine();
    }

    private checkHeal(): void {
        const food = GoodProxy.instance.row(Good.MILLET);
        // A bird at full health is refused first, so no millet is bought or used for it. With none
        // in stock the quick purchase gets heal as its callback; otherwise the player is asked
        // before feeding.
        if (BirdPkProxy.instance.battleBird!.hpPer >= 1) EffectManager.addPopLang(BirdPkText.NOT_HUNGRY);
        else if (GoodUtils.isLack(Good.MILLET, 1)) QuickBuyFrame.instance.initilize(food, this.heal, this);
        else PromptFrame.instance.create(Lang.load(BirdPkText.ASK_FEED, Ink.accent, food.name), this.heal, this);
    }

    private heal(): void {
        // When feeding fails, neither the view nor the sound reacts.
        if (!feedBird(BirdPkProxy.instance.battleBird!)) return;
        this._ui.refreshMine();
        SoundManager.audio.play("AUDIO_STAR");
    }

    override destroy(): void {
        this.choose.destroy();
        super.destroy();
    }
}
