/*
 * Labels the coordinate a pitch check was about; AddPitchPosCheck records it but does not choose
 * the value by it.
 */
namespace ME;

public enum cDecisionAxis { X, Y }
