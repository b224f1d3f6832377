namespace VisualEngine;

public struct VESubject
{
    public VECharacter character;
    public VESubjectProps props;
    public Vector3 entryPosition, exitPosition;
    public float entryRotation, exitRotation;
    public Vector3 entryVelocity, exitVelocity;
}
