import { NeedUtils } from "../../model/good/NeedUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { PetChildPanel } from "./PetChildPanel";
import type { PetWashResultPanel } from "./PetWashResultPanel";
import type { PetWashUI } from "./PetWashUI";

/** Rerolls traits of a pet for a price; the player may keep the old ones. */
export abstract class PetWashPanel<View extends PetWashUI, Drawn> extends PetChildPanel<View> {
    private result: PetWashResultPanel<Drawn> | null = null;

    protected abstract get needs(): NeedVO[];
    protected abstract newResult(): PetWashResultPanel<Drawn>;
    /** Takes part in the payment; what it returns draws the traits once all that is saved. */
    protected abstract prepare(): () => Drawn;

    override show(): void {
        super.show();
        this._ui.refresh(this.pet);
    }

    override onPanel(): void {
        if (!NeedUtils.isLack(this.needs)) void this.wash();
    }

    private async wash(): Promise<void> {
        NeedUtils.useMulti(this.needs);
        const draw = this.prepare();
        await StoreProxy.instance.saveAwait();
        this.result ??= this.newResult();
        this.result.initilize(this.pet, draw());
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
