namespace VisualEngine;

public sealed class BallContactDataSO
{
    public BallContactData? contactData;
}
