/*
 * Runs a visit to the maze, from choosing a cell through the walk to the rewards, the fight and
 * the next layer. The view holds the destination, the model the position and the steps, and this
 * panel the elements beside the destination. A turn goes from selectItem over handleMove,
 * confirmMove and handleMoveEnd to confirmMoveEnd, which either starts a fight or looks whether
 * the layer is done. The walk and the rest before a layer's reward each take a lock and give it
 * back at their end.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { later } from "../../engine/Tween";
import { buyMoves } from "../../model/fuben/buyMoves";
import type { DXC_FubenVO } from "../../model/fuben/DXC_FubenVO";
import type { DxcElementVO } from "../../model/fuben/DxcElementVO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { endLayer, endWalk, payWalk } from "../../model/fuben/walkMaze";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import type { DxcEnterItem } from "./DxcEnterItem";
import { DxcEnterUI } from "./DxcEnterUI";
import { DxcMoveHandler } from "./DxcMoveHandler";
import { MazeText } from "./MazeText";

/** Milliseconds from the last fight or chest of a layer to its reward. */
const REST = 1000;

/** The maze: a walk costs tickets; enemies next to the destination are fought, chests next to it opened. */
export class DxcEnterPanel extends ScenePanel<DxcEnterUI> {
    protected override readonly view = DxcEnterUI;
    private _move!: DxcMoveHandler;
    /** Enemies and chests next to the destination. */
    private around: DxcElementVO[] = [];

    private get vo(): DXC_FubenVO {
        return FubenProxy.instance.getVO(Dungeon.DXC);
    }

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        this._move = new DxcMoveHandler(this._ui.figure, this.handleMoveEnd, this);
        this.listen(EventName.NEW_DAY, this.showSteps);
    }

    private showSteps(): void {
        // The bottom group is hidden during a walk and while the maze is closed. A refresh in the
        // middle of a walk would set the figure back to the cell it came from, as the view places
        // it by the model's position.
        if (this._ui.groupBtm.visible) this._ui.refresh();
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        // Catches a layer that is already complete when the panel opens; otherwise its reward
        // would not be offered until after another walk.
        if (this.vo.curInfo.isOpen) this.checkFinish();
        SoundManager.music.play("BGM_SECRET");
    }

    override get UI(): DxcEnterUI {
        return this._ui;
    }

    override onPanel({ nameType, data }: PanelEvent<DxcEnterUI, DxcEnterItem>): void {
        if (nameType === "btnClose") this.handleClose();
        else if (nameType === "selectItem") this.selectItem(data);
        else if (nameType === "btnMove") this.handleMove();
        else if (nameType === "btnAdd") this.handleAdd();
    }

    selectItem(item: DxcEnterItem): void {
        const { curItem } = this._ui;
        // The present destination and the cell the player stands on are no new choice, so the tap
        // changes nothing.
        if (item === curItem || item.index === this.vo.curPos) return;
        item.isChoose = true;
        this.vo.tempPos = item.index;
        if (curItem) curItem.isChoose = false;
        // Must be set before the two calls below, which read the destination from the view: one
        // for the steps needed, the other for the neighbours to light.
        this._ui.curItem = item;
        this._ui.refresh();
        this._ui.setAroundLight();
        SoundManager.audio.play("AUDIO_DIALOG");
    }

    /**
     * Checks in turn that there is a destination, that the steps suffice, and what lies beside it.
     * The player is asked first if there is nothing or more than one enemy; one enemy with three
     * chests goes ahead without a question.
     */
    handleMove(): void {
        const { curItem, around } = this._ui;
        if (!curItem) EffectManager.addPopLang(MazeText.CHOOSE_CELL);
        else if (this.vo.curNum.v < this.vo.countNeed(curItem.col, curItem.row)) EffectManager.addPopLang(MazeText.TOO_FEW_STEPS);
        else {
            // Collected before any question is asked, because confirmMove goes on without looking
            // again and handleMoveEnd hands this list to endWalk.
            this.around = around.flatMap(({ data }) => (data && !data.isFinish ? [data] : []));
            const enemies = this.around.filter(({ isEnemy }) => isEnemy).length;
            if (!this.around.length) PromptFrame.instance.create(Lang.load(MazeText.ASK_NOTHING_THERE), this.confirmMove, this);
            else if (enemies > 1) PromptFrame.instance.create(Lang.load(MazeText.ASK_SEVERAL_ENEMIES), this.confirmMove, this);
            else this.confirmMove();
        }
    }

    /**
     * Only the figure moves for now; the model keeps the old position until the walk has ended.
     * The lock taken here is released in handleMoveEnd, so the move handler has to report its
     * arrival.
     */
    confirmMove(): void {
        const { col, row } = this._ui.curItem!;
        Layers.setLock(true, this);
        this._move.start(this.vo.curCol, this.vo.curRow, col, row);
        this._ui.groupBtm.visible = false;
        this._ui.changePlayer("move");
        SoundManager.audio.play("AUDIO_FOOT");
    }

    handleMoveEnd(): void {
        Layers.setLock(false, this);
        this._ui.groupBtm.visible = true;
        this._ui.changePlayer("stand");
        const { rewards, enemies, paid } = endWalk(this.vo, this._ui.curItem!, this.around);
        // From here on the list holds enemies only, and confirmMoveEnd takes a list that is not
        // empty as a fight still to come.
        this.around = enemies;
        if (paid) EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
        // Passed to the reward window if there is something to show, so that the fight or the
        // check of the layer comes after it; without rewards it runs at once.
        const goOn = (): void => this.confirmMoveEnd(paid);
        if (rewards.length) RewardGetFrame.instance.create(rewards, goOn);
        else goOn();
    }

    private confirmMoveEnd(paid: boolean): void {
        if (this.around.length) void this.fight(paid);
        else {
            this._ui.clearTarget();
            this.checkFinish();
        }
    }

    /** If the battle cannot be loaded, the player returns to where he started. */
    private async fight(paid: boolean): Promise<void> {
        // Taken before the battle is entered, so the callback charges for this destination even if
        // the view's choice has changed by then.
        const { col, row } = this._ui.curItem!;
        await SceneManager.instance.enterBattle(Location.DXC, [...this.around], () => {
            // A walk that endWalk has already charged must not be paid a second time.
            if (!paid) payWalk(this.vo, col, row);
        });
        // The panel may have been closed during the wait. If the callback did not run for an
        // unpaid walk, the model still has the old position, and the refresh puts the figure back
        // there.
        if (this.isOpen) this._ui.refresh();
    }

    checkFinish(): void {
        if (!this.vo.isAllFinish) return;
        Layers.setLock(true, this);
        later(REST, () => {
            // Released before the test below, since the panel may have closed during the rest and
            // the lock would otherwise remain.
            Layers.setLock(false, this);
            if (this.isOpen)
                ConfirmFrame.instance.create(Lang.load(MazeText.FLOOR_CLEARED), this.nextLayer, this, false, "AUDIO_REWARD_FUNC");
        });
    }

    /**
     * endLayer is evaluated first and yields the rewards to show; the board is rebuilt afterwards,
     * from the state it leaves in the model.
     */
    private nextLayer(): void {
        RewardGetFrame.instance.create(endLayer(this.vo), null, null, "SEQ_TITLE_FIRST_REWARD");
        this._ui.initilize();
    }

    handleAdd(): void {
        const text = Lang.load(MazeText.ASK_BUY_STEPS, Ink.accent, this.vo.movePrice, this.vo.maxNum);
        PromptFrame.instance.create(text, this.confirmAdd, this);
    }

    private confirmAdd(): void {
        // When the purchase fails, neither the display nor the other listeners need to hear of it.
        if (!buyMoves(this.vo)) return;
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
        SoundManager.audio.play("AUDIO_STAR");
    }

    private handleClose(): void {
        void SceneManager.instance.createEffect(() => {
            this.close();
            SoundManager.music.play("BGM_FUBEN");
        });
    }

    override destroy(): void {
        super.destroy();
        // The handler is made in layout, so a panel destroyed before that has none. Destroying it
        // takes it out of the render loop.
        this._move?.destroy();
    }
}
