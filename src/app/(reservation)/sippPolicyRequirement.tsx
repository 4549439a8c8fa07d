export { SIPPPolicyRequirementScreen as default } from '@/screens/vehicle/SIPPPolicyRequirement/SIPPPolicyRequirementScreen';
