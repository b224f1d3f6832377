/*
 * Gives records the start time by which SearchHelpers finds them.
 */
namespace ME.Data;

public interface SearchableStartTime
{
    float StartTime { get; set; }
}
