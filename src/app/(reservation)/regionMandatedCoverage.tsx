export { RegionMandatedCoverage as default } from '@/screens/vehicle/RegionMandatedCoverage/RegionMandatedCoverage';
