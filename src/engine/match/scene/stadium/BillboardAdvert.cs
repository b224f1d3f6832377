/*
 * A picture for the hoardings, paired with whether its download worked.
 */
namespace ME;

public sealed record BillboardAdvert(Picture? advertTexture, bool downloadSuccess);
