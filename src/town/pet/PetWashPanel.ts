import { StoreProxy } from "../../net/store/StoreProxy";
import { PetChildPanel } from "./PetChildPanel";
import type { PetWashResultPanel } from "./PetWashResultPanel";
import type { PetWashUI } from "./PetWashUI";

/** Rerolls traits of a pet for a price; the player may keep the old ones. */
export abstract class PetWashPanel<View extends PetWashUI, Drawn> extends PetChildPanel<View> {
    private result: PetWashResultPanel<Drawn> | null = null;

    protected abstract newResult(): PetWashResultPanel<Drawn>;
    /** Pays for other traits; null when that cannot be. */
    protected abstract draw(): Drawn | null;

    override show(): void {
        super.show();
        this._ui.refresh(this.pet);
    }

    override onPanel(): void {
        void this.wash();
    }

    private async wash(): Promise<void> {
        const drawn = this.draw();
        if (!drawn) return;
        await StoreProxy.instance.saveAwait();
        this.result ??= this.newResult();
        this.result.initilize(this.pet, drawn);
    }

    washCallback(): void {
        this._ui.refresh(this.pet);
        this.needRefresh = true;
        this.setVisible(true);
    }

    override destroy(): void {
        super.destroy();
        this.result?.destroy();
    }
}
