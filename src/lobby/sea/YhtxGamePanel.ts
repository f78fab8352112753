/*
 * Connects the buttons of the sea to the ship and turns what a move brings into messages, sounds
 * and redraws. A move starts in handleMove(), or from executeEvent() when the cell holds wind, and
 * the ship handler carries it out. The moves left and the auto switch live in the VO that the UI
 * holds, so panel and view read the same state. layout() must have run before show(), because it
 * creates the handler that show() initialises.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { buyMoves } from "../../model/fuben/buyMoves";
import { endMove } from "../../model/fuben/endMove";
import { SeaEvent } from "../../model/fuben/SeaEvent";
import type { YHTX_FubenVO } from "../../model/fuben/YHTX_FubenVO";
import type { YhtxEventData } from "../../model/fuben/YhtxEventData";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { LobbyText } from "../LobbyText";
import { YhtxGameHandler } from "./YhtxGameHandler";
import { YhtxGameUI } from "./YhtxGameUI";

/** The voyage: the ship sails a cell a move, wherever the wind takes it. */
export class YhtxGamePanel extends BasePanel<YhtxGameUI> {
    protected override readonly view = YhtxGameUI;
    private _ship!: YhtxGameHandler;
    /** Something was won since the panel was opened. */
    private changed = false;

    constructor() {
        super();
        this.open_frame_hide = true;
    }

    /**
     * Read through the UI, so it can be used only once the UI exists.
     */
    private get vo(): YHTX_FubenVO {
        return this._ui.vo;
    }

    override layout(): void {
        super.layout();
        this._ship = new YhtxGameHandler(this, this._ui);
        this.listen(EventName.NEW_DAY, this.showBoard);
    }

    /** The board changes daily; a moving ship continues on the new one. */
    private showBoard(): void {
        this._ui.initilize();
        if (!this._ship.working) this._ship.initilize();
    }

    /**
     * Starts each opening with a clean change flag; the board is redrawn before the ship is set up
     * on it.
     */
    override show(): void {
        super.show();
        this.changed = false;
        this._ui.initilize();
        this._ship.initilize();
        SoundManager.music.play("BGM_SEA");
    }

    /**
     * The auto switch and the purchase come before the test for a working ship, so both still get
     * through during a move. Moving and closing are ignored until the ship has finished.
     */
    override onPanel({ nameType }: PanelEvent<YhtxGameUI>): void {
        if (nameType === "btnAuto") {
            this.vo.auto = !this.vo.auto;
            this._ui.showAuto();
            SoundManager.audio.play("AUDIO_CONFIRM");
        } else if (nameType === "btnAdd") this.handleAdd();
        else if (this._ship.working) return;
        else if (nameType === "btnMove") this.handleMove();
        else if (nameType === "btnClose") void this.handleClose();
    }

    /**
     * With a count of 0 or less, only a message appears and the ship stays put. The count itself
     * is not lowered here.
     */
    handleMove(): void {
        if (this.vo.curNum.v <= 0) {
            EffectManager.addPopLang(LobbyText.VOYAGE_OVER);
            return;
        }
        this.confirmMove();
        SoundManager.audio.play("AUDIO_BUGLE");
    }

    confirmMove(): void {
        this._ship.start();
    }

    handleAdd(): void {
        const text = Lang.load(LobbyText.ASK_BUY_VOYAGE, Ink.accent, this.vo.movePrice, this.vo.maxNum);
        PromptFrame.instance.create(text, this.confirmAdd, this);
    }

    /**
     * A purchase that does not go through changes nothing on screen; after a successful one only
     * the counter needs redrawing, not the board.
     */
    private confirmAdd(): void {
        if (!buyMoves(this.vo)) return;
        this._ui.showNum();
        SoundManager.audio.play("AUDIO_STAR");
    }

    /** Shows what a move has brought. */
    executeEvent(event: YhtxEventData | null, rewards: RewardVO[]): void {
        // Redrawn even when the cell held nothing, because the count can have changed without an
        // event.
        this._ui.showNum();
        if (!event) return;
        // Set for every event, wind and vortex included, and not just for those with rewards;
        // handleClose() saves when it is set.
        this.changed = true;
        switch (event.type) {
            case SeaEvent.WOODEN_CHEST:
            case SeaEvent.IRON_CHEST:
                this.exeBox(event, rewards);
                break;
            case SeaEvent.TREASURE:
                this.exeTreasure(event, rewards);
                break;
            case SeaEvent.WIND:
                // Wind sends the ship on directly, without the count check and the bugle of
                // handleMove().
                this._ship.start();
                break;
            case SeaEvent.VORTEX:
                this.exeVortex();
                break;
        }
    }

    /**
     * Serves chests and treasure alike; the type decides only the sound, the treasure having one
     * of its own.
     */
    private exeBox({ type }: YhtxEventData, rewards: RewardVO[]): void {
        const text = Lang.load(CommonText.RECEIVED, Ink.good, RewardUtils.concatName(rewards));
        EffectManager.addPopText(text, type === SeaEvent.TREASURE ? "AUDIO_REWARD_FUNC" : "AUDIO_REWARD");
    }

    /**
     * Announces the rewards as for a chest, then refreshes all cells before the ship is
     * initialised again.
     */
    private exeTreasure(event: YhtxEventData, rewards: RewardVO[]): void {
        this.exeBox(event, rewards);
        this._ui.showList();
        this._ship.initilize();
        EffectManager.addScreenColor(Ink.plain);
    }

    private exeVortex(): void {
        // Comes before the position is read, so that the effect appears where the ship is after
        // the reset, not where it was caught.
        this._ship.initilize();
        const { ship, groupTile } = this._ui;
        EffectManager.addMovieClip("SEQ_TOWN_TRANS", ship.x, ship.y, groupTile);
        SoundManager.audio.play("AUDIO_DIVINE_EFFECT");
    }

    /** Ends the move when the battle starts; if that cannot be loaded, the ship returns to where it started. */
    async enterBattle(cell: number): Promise<void> {
        await SceneManager.instance.enterBattle(Location.YHTX, null, () => endMove(this.vo, cell));
        // The panel may have been closed during the wait, in which case the ship is left alone.
        if (this.isOpen) this._ship.initilize();
    }

    /**
     * Saves only if an event occurred since opening, and waits for that before closing. The
     * refresh event goes out last, so its listeners run after close() has been called.
     */
    private async handleClose(): Promise<void> {
        SceneManager.instance.cur?.playBGM();
        if (this.changed) await StoreProxy.instance.saveAwait();
        this.close();
        EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
    }

    override destroy(): void {
        super.destroy();
        // The handler is missing if the panel is destroyed before layout() ran, hence the optional
        // call.
        this._ship?.destroy();
    }
}
