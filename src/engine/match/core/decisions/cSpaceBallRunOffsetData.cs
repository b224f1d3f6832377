/*
 * Holds one run offset for a space ball with its positions, score and result; only the offset is
 * fixed at construction.
 */
namespace ME;

public class cSpaceBallRunOffsetData(v3d runOffset)
{
    public readonly v3d runOffset = runOffset;
    public v3d startPos = v3d.vNull;
    public v3d preKickPos = v3d.vNull;
    public v3d endPos;
    public bool valid;
    public float score;
    public cSpaceBallResult? spaceBallResult;
}
