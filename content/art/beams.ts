/**
 * Beams of light round the origin, each spreading by `half` radians to both sides. A radial gradient fades them towards their ends;
 * several layers make their sides soft, for pictures that are shown much larger.
 */
export function beams(angles: readonly number[], reach: number, half: number, fill: string, layers = 1): string {
    const at = (angle: number): string =>
        `${Math.round(100 * reach * Math.cos(angle)) / 100} ${Math.round(100 * reach * Math.sin(angle)) / 100}`;
    // The gradient is centred on the path's bounding box, so empty subpaths at its corners keep that in place.
    const corners = `M${-reach} ${-reach}h0M${reach} ${reach}h0`;
    return Array.from({ length: layers }, (_, i) => {
        const side = (2 * half * (i + 1)) / (layers + 1);
        const d = angles.map(angle => `M0 0L${at(angle - side)}L${at(angle + side)}Z`).join("");
        return `<path d="${d}${corners}" fill="${fill}" opacity="${Math.round(100 / layers) / 100}"/>`;
    }).join("");
}
