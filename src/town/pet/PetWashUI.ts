import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { PetGameVO } from "../../model/pet/PetGameVO";

/** What a wash can change, and its price. */
export abstract class PetWashUI extends LayoutEUI {
    abstract refresh(pet: PetGameVO): void;
}
